/** Writes CSS variables that every view can read, by names without their dashes; null takes one away. */
export function setRootVariables(values: Readonly<Record<string, string | null>>): void {
  // There is no page in Node.
  const style = globalThis.document?.documentElement.style;
  for (const [name, value] of Object.entries(values)) style?.setProperty(`--${name}`, value);
}
