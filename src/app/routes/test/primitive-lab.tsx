import { PrimitiveLabScreen } from "../../../labs/primitive-lab/screen";

export default PrimitiveLabScreen;
