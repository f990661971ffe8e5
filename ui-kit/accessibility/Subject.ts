import { createContext, useContext } from 'react';

/**
 * Tells screen readers what the buttons inside belong to. Inside `<Subject value={deal.name}>`, a button is read as
 * "View Deal, Free Fries" instead of "View Deal", which is the same on every card.
 */
export const Subject = createContext<string | undefined>(undefined);

/**
 * Returns a button's name for screen readers, such as "View Deal, Free Fries". Returns `undefined` if the button has no
 * text or isn't inside a `Subject`.
 */
export function useNameWithSubject(text: string | undefined): string | undefined {
  const subject = useContext(Subject);
  return text && subject ? `${text}, ${subject}` : undefined;
}
