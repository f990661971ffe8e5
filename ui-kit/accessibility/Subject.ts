import { createContext, useContext } from 'react';

/**
 * The name of the thing that the buttons inside belong to: `<Subject value={deal.name}>` around a card. A screen reader
 * then says "View Deal, Free Fries" instead of "View Deal", which is the same on every card.
 */
export const Subject = createContext<string | undefined>(undefined);

/** Returns a button's name for screen readers: its text, and the name from the `Subject` around it. */
export function useNameWithSubject(text: string | undefined): string | undefined {
  const subject = useContext(Subject);
  return text && subject ? `${text}, ${subject}` : undefined;
}
