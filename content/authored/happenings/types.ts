/** The title of an event, then what happens in it. */
export type HappeningTexts = Readonly<Record<string, string>>;
