import { TestCommandRoute } from "../../../../labs/test-command";

export default TestCommandRoute;
