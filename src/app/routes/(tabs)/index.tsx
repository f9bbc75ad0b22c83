import { HomeRoute } from "../../../home/home-route";

export default HomeRoute;
