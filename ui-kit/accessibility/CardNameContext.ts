import { createContext, useContext } from 'react';

/**
 * Passes a card's name, such as "Free Fries", to the buttons inside the card. Screen readers read a button as "View
 * Deal, Free Fries".
 */
export const CardNameContext = createContext<string | undefined>(undefined);

/**
 * Adds the card's name to a button's text for screen readers: "View Deal, Free Fries". Returns `undefined` if the text
 * or name is missing.
 */
export function useTextWithCardName(text: string | undefined): string | undefined {
  const subject = useContext(CardNameContext);
  return text && subject ? `${text}, ${subject}` : undefined;
}
