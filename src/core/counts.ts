const numbers = new Intl.NumberFormat();

/** With the digit grouping of the device's language. */
export function formatNumber(value: number): string {
  return numbers.format(value);
}

/** "1 verse", "1,234 verses". */
export function formatCount(count: number, noun: string): string {
  return `${formatNumber(count)} ${pluralize(count, noun)}`;
}

export function pluralize(count: number, noun: string): string {
  return count === 1 ? noun : `${noun}s`;
}
