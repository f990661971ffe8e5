import type { EPaymentTypeInit } from '@corvane/core/domain';
import type { Brand } from '../../brand';
import { Refusal } from '../../http/Refusal';

/** The gateway hosts the form, and the app shows it in a web view. */
export type FormSession = {
  sessionKey: string;
  brand: Brand;
  paymentType: EPaymentTypeInit;
  buttonType?: string;
  /** The app's CSS for the form. */
  styles?: string;
  /** The form has a checkbox to save the card. */
  offersToSave: boolean;
};

type Mishap = 'networkFailure' | 'doubledResult' | 'foreignFrame';

export function createHostedForms() {
  const sessions = new Map<string, FormSession>();
  const sessionsByToken = new Map<string, string>();
  const mishaps = new Set<Mishap>();

  return {
    open: (session: FormSession) => void sessions.set(session.sessionKey, session),
    find(sessionKey: string): FormSession {
      const session = sessions.get(sessionKey);
      if (!session) throw new Refusal(404, 'UNKNOWN_SESSION', 'This payment session is not known.');
      return session;
    },
    noteToken: (token: string, sessionKey: string) => void sessionsByToken.set(token, sessionKey),
    /** True if `token` stands for a new card from this payment form. Only Nobix's forms return such tokens. */
    wasEnteredIn: (sessionKey = '', token = '') => sessionsByToken.get(token) === sessionKey,

    failNext: () => void mishaps.add('networkFailure'),
    /** Makes the next submitted form post its result twice. */
    repeatNext: () => void mishaps.add('doubledResult'),
    /** Adds an iframe of another origin to the next form. The app must ignore the card data from this iframe. */
    addForeignFrame: () => void mishaps.add('foreignFrame'),
    takeMishap: (mishap: Mishap) => mishaps.delete(mishap),
  };
}
