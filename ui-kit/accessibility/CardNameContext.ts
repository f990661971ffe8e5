import { createContext, useContext } from 'react';

/**
 * Passes the name of a card or section to the text buttons inside. Screen readers then read "View Deal, Free Fries".
 */
export const CardNameContext = createContext<string | undefined>(undefined);

/**
 * Adds the name from `CardNameContext` to a button's text, for example "View Deal, Free Fries". Returns `undefined` if
 * the text or name is missing.
 */
export function useTextWithCardName(text: string | undefined): string | undefined {
  const subject = useContext(CardNameContext);
  return text && subject ? `${text}, ${subject}` : undefined;
}
