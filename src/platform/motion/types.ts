export type Easing = (progress: number) => number;

export interface TimedMotion {
  /** Milliseconds. */
  readonly duration: number;
  readonly easing?: Easing;
  readonly delay?: number;
}

/**
 * A number (or colour) that changes between renders. Styles bound to it follow each change without a
 * render; whoever listens and wants to touch a store or React does so through `queueMicrotask`.
 */
export interface SharedValue<T> {
  get(): T;
  set(value: T): void;
  /** Returns its remover. */
  onChange(listener: (value: T) => void): () => void;
  derive<U>(map: (value: T) => U): ReadonlySharedValue<U>;
}

export type ReadonlySharedValue<T> = Pick<SharedValue<T>, "get" | "onChange" | "derive">;

/** Runs from the current value; `onEnd` tells whether it arrived or was interrupted. */
export type Animate = (
  value: SharedValue<number>,
  to: number,
  motion: TimedMotion,
  onEnd?: (finished: boolean) => void,
) => { stop(): void };
