import { createContext, useContext } from 'react';

/**
 * Passes the name of a tile (card) or section to the text buttons inside. Screen readers then read "View Deal, Free
 * Fries".
 */
export const CardNameContext = createContext<string | undefined>(undefined);

/**
 * Returns a button's label for screen readers, with the surrounding tile's name: "View Deal, Free Fries". Returns
 * `undefined` without a text or name.
 */
export function useTextWithCardName(text: string | undefined): string | undefined {
  const subject = useContext(CardNameContext);
  return text && subject ? `${text}, ${subject}` : undefined;
}
