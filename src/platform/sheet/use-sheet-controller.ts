import { useLayoutEffect, useState } from "react";
import { type ModalContent, SheetController } from "./sheet-controller";

export function useSheetController(
  props: SheetController["props"],
  modal: ModalContent | null,
): SheetController {
  const [controller] = useState(() => new SheetController(props, modal));
  useLayoutEffect(() => controller.update(props));
  return controller;
}
