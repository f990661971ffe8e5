import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('botDefence');
let proof = 'unchallenged';

function challengeIn(dataJson: string): string | undefined {
  const challenge: unknown = JSON.parse(dataJson)?.challenge;
  return typeof challenge === 'string' ? challenge : undefined;
}

/** Solves the sandbox's challenge: a 403 whose body names a `challenge`, which later requests must repeat. */
export const botDefence = {
  /** Header names and values as JSON text. */
  getHTTPHeaders: async (): Promise<string> => JSON.stringify({ 'x-bot-proof': proof }),
  /** "solved" when the request may be sent again. */
  async handleResponse(dataJson: string, status: number, _url: string): Promise<string> {
    record('handleResponse', status);
    const challenge = status === 403 ? challengeIn(dataJson) : undefined;
    if (!challenge) return 'false';
    proof = challenge;
    return 'solved';
  },
};
