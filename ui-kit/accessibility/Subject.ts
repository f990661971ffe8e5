import { createContext, useContext } from 'react';

/**
 * What the buttons inside are about, as in `<Subject value={deal.name}>` around a card. Who hears "View Deal" twenty times
 * could not tell them apart, so a screen reader says "View Deal, Free Fries".
 */
export const Subject = createContext<string | undefined>(undefined);

/** A button's spoken name, where its text alone does not say what it acts on. */
export function useNameWithSubject(text: string | undefined): string | undefined {
  const subject = useContext(Subject);
  return text && subject ? `${text}, ${subject}` : undefined;
}
