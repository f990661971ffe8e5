const BREAKS = /(?: *(?:[\r\n\t]|<br *\/?>))+ */gi;

export const normalizedText = (text?: string) => (text ?? '').replace(BREAKS, ' ').trim();
