import { TextInput } from "../../platform/view/text-input";

/** Sheets notice by themselves which field in them has the focus, and make room for the keyboard. */
export const SelvaSheetTextInput = TextInput;
