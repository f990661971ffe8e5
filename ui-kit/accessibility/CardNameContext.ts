import { createContext, useContext } from 'react';

/**
 * The name of the card or section around a button, such as "Free Fries". For screen readers, the button "View Deal"
 * then becomes "View Deal, Free Fries".
 */
export const CardNameContext = createContext<string | undefined>(undefined);

/**
 * Returns a button's label for screen readers, with the surrounding card's name: "View Deal, Free Fries". If the text
 * or the card's name is missing, returns `undefined`.
 */
export function useTextWithCardName(text: string | undefined): string | undefined {
  const subject = useContext(CardNameContext);
  return text && subject ? `${text}, ${subject}` : undefined;
}
