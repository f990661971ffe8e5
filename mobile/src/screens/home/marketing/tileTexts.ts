const BREAKS = /(?: *(?:[\r\n\t]|<br *\/?>))+ */gi;

/** Returns the text in one line. Line breaks, `<br>` tags and tabs are replaced by a space. */
export const normalizedText = (text?: string) => (text ?? '').replace(BREAKS, ' ').trim();
