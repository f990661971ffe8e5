import type { EPaymentTypeInit } from '@corvane/core/domain';
import type { Brand } from '../../brand';
import { Refusal } from '../../http/Refusal';

export type FormSession = {
  sessionKey: string;
  brand: Brand;
  paymentType: EPaymentTypeInit;
  buttonType?: string;
  /** The style sheet that the app asked for. */
  styles?: string;
  /** A member pays, and may keep the card. */
  offersToSave: boolean;
};

type Mishap = 'networkFailure' | 'doubledResult' | 'foreignFrame';

/** The sessions of the gateway's hosted forms, and what a test wants to go wrong in them. */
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
    /** Whether the card behind this token was typed into the form of that session. */
    wasEnteredIn: (sessionKey = '', token = '') => sessionsByToken.get(token) === sessionKey,

    /** The next submit reports a network failure. */
    failNext: () => void mishaps.add('networkFailure'),
    /** The next submit posts its result twice. */
    repeatNext: () => void mishaps.add('doubledResult'),
    /** The next form holds a frame of a foreign origin, which keeps posting a valid card. */
    addForeignFrame: () => void mishaps.add('foreignFrame'),
    takeMishap: (mishap: Mishap) => mishaps.delete(mishap),
  };
}
