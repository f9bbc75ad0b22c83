import { ResidentSheetLabScreen } from "../../../labs/resident-sheet/screen";

export default ResidentSheetLabScreen;
