const SUPERSCRIPTS = "⁰¹²³⁴⁵⁶⁷⁸⁹";

export function toSuperscriptDigits(value: string | number): string {
  return String(value).replace(/[0-9]/g, (digit) => SUPERSCRIPTS.charAt(Number(digit)));
}
