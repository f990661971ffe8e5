import type { EPaymentTypeInit } from '@corvane/core/domain';
import type { Brand } from '../../brand';
import { Refusal } from '../../http/Refusal';

/** An open payment form. The gateway hosts the form, and the app shows it in a web view. */
export type FormSession = {
  sessionKey: string;
  brand: Brand;
  paymentType: EPaymentTypeInit;
  buttonType?: string;
  /** The CSS that the app has sent. */
  styles?: string;
  /** True if the customer can save the card. Only members can. */
  offersToSave: boolean;
};

type Mishap = 'networkFailure' | 'doubledResult' | 'foreignFrame';

/** Manages the sessions of the gateway's hosted forms, and the faults that a test wants in them. */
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
    /** True if the token's card was entered in the form of this session. */
    wasEnteredIn: (sessionKey = '', token = '') => sessionsByToken.get(token) === sessionKey,

    /** Lets the next form report a network failure. */
    failNext: () => void mishaps.add('networkFailure'),
    /** Lets the next form post its result twice. */
    repeatNext: () => void mishaps.add('doubledResult'),
    /** Adds a frame of another origin to the next form. The frame keeps posting a valid card. */
    addForeignFrame: () => void mishaps.add('foreignFrame'),
    takeMishap: (mishap: Mishap) => mishaps.delete(mishap),
  };
}
