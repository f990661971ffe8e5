const BREAKS = /(?: *(?:[\r\n\t]|<br *\/?>))+ */gi;

/** The text on one line: each run of line breaks and tabs becomes one blank. */
export const normalizedText = (text?: string) => (text ?? '').replace(BREAKS, ' ').trim();
