import { createContext, useContext } from 'react';

/** The name of the card around a button. Screen readers then say "View Deal, Free Fries" instead of "View Deal". */
export const CardNameContext = createContext<string | undefined>(undefined);

/** Returns the text with the surrounding card's name, or `undefined` if either is missing. */
export function useTextWithCardName(text: string | undefined): string | undefined {
  const subject = useContext(CardNameContext);
  return text && subject ? `${text}, ${subject}` : undefined;
}
