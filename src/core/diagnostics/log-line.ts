export type LogFields = Readonly<
  Record<string, string | number | boolean | readonly number[] | undefined>
>;

/** "head | name=value | …" */
export function formatLogLine(head: string, fields: LogFields): string {
  const known = Object.entries(fields).filter(([, value]) => value !== undefined);
  return [head, ...known.map(([key, value]) => `${key}=${value}`)].join(" | ");
}
