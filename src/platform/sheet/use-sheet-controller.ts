import { useLayoutEffect, useState } from "react";
import { type ModalContent, SheetController } from "./sheet-controller";
import type { ModalSheetProps, ResidentSheetProps } from "./types";

type Props = Omit<ModalSheetProps & ResidentSheetProps, "sheetRef">;

export function useSheetController(props: Props, modal: ModalContent | null): SheetController {
  const [controller] = useState(() => new SheetController(props, modal));
  useLayoutEffect(() => controller.update(props));
  return controller;
}
