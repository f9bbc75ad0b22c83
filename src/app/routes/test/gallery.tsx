import { GalleryScreen } from "../../../labs/gallery/gallery-screen";

export default GalleryScreen;
