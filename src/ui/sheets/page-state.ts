import { createContext, useContext, useState } from "react";

/** Stands for one page of a stack, for as long as that stack lives. */
export const SheetPageContext = createContext<object | null>(null);

/**
 * A `useState` whose value is there again when its page returns to the top of a sheet; outside one it
 * is the plain hook. `kept` holds this one value for all pages: make it as a module loads.
 */
export function usePageState<Value>(
  kept: WeakMap<object, Value>,
  initial: NoInfer<Value>,
): readonly [Value, (value: Value) => void] {
  const page = useContext(SheetPageContext);
  const [value, setValue] = useState(() => (page && kept.get(page)) ?? initial);
  const keep = (next: Value) => {
    if (page) kept.set(page, next);
    setValue(next);
  };
  return [value, keep];
}
