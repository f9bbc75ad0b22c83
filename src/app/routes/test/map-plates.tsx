import { MapPlateLabScreen } from "../../../labs/map-plates/screen";

export default MapPlateLabScreen;
