interface Timing {
  readonly time: number;
  /** The longest time for which the page did nothing else. */
  readonly longestTurn: number;
}

/** In milliseconds. */
export async function timeTurns(work: () => Promise<unknown>): Promise<Timing> {
  const start = performance.now();
  let lastTurn = start;
  let longestTurn = 0;
  const turn = () => {
    const now = performance.now();
    longestTurn = Math.max(longestTurn, now - lastTurn);
    lastTurn = now;
  };
  const turns = setInterval(turn);
  await work();
  const end = performance.now();
  await new Promise((resolve) => setTimeout(resolve, 20));
  clearInterval(turns);
  return { time: end - start, longestTurn };
}
