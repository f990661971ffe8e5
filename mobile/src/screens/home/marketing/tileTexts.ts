const BREAKS = /(?: *(?:[\r\n\t]|<br *\/?>))+ */gi;

/** Returns the text in one line: line breaks and tabs become a single space. */
export const normalizedText = (text?: string) => (text ?? '').replace(BREAKS, ' ').trim();
