/** Short enough that whoever comes in between waits less than a frame or two of the screen. */
const SLICE_MILLISECONDS = 15;

/** Cuts long work into slices, so that a waiting message is answered between two of them. */
interface Slices {
  isOver(): boolean;
  /** Lets everything that waits have its turn, then begins the next slice. */
  next(): Promise<void>;
}

export function createSlices(): Slices {
  let end = performance.now() + SLICE_MILLISECONDS;
  return {
    isOver: () => performance.now() >= end,
    async next() {
      await nextTurn();
      end = performance.now() + SLICE_MILLISECONDS;
    },
  };
}

// A message to oneself comes after those that wait already, and without a timer's least delay.
function nextTurn(): Promise<void> {
  return new Promise((resolve) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      port1.close();
      resolve();
    };
    port2.postMessage(null);
  });
}
