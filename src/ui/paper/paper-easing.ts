import { cubicBezier } from "../../platform/motion/easing";
import { paperMotion } from "../theme/paper-theme";

const [x1, y1, x2, y2] = paperMotion.easing;

export const paperEasing = cubicBezier(x1, y1, x2, y2);
