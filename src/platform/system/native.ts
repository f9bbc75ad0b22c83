/** Modules that only an installed app of another platform brings along: here there are none. */
export function findNativeModule(_name: string): null {
  return null;
}
