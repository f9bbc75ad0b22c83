import { createContext } from "react";
import { useControllerOf, usePicked } from "../../shared/controller-hooks";
import type { ClassicController } from "./controller";

export const ClassicControllerContext = createContext<ClassicController | null>(null);

export function useClassicController(): ClassicController {
  return useControllerOf(ClassicControllerContext);
}

export function useClassicState<Picked>(pick: (editor: ClassicController) => Picked): Picked {
  return usePicked(useClassicController(), pick);
}
