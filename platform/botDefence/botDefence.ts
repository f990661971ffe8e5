import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('botDefence');
let proof = 'unchallenged';

function challengeIn(dataJson: string): string | undefined {
  const challenge: unknown = JSON.parse(dataJson)?.challenge;
  return typeof challenge === 'string' ? challenge : undefined;
}

/** The stand-in for a service that lets only the real app call the servers. */
export const botDefence = {
  /** As a JSON string, for requests to the back end. */
  getHTTPHeaders: async (): Promise<string> => JSON.stringify({ 'x-bot-proof': proof }),
  /** Resolves with "solved" if the app can now send the rejected request again. */
  async handleResponse(dataJson: string, status: number, _url: string): Promise<string> {
    record('handleResponse', status);
    const challenge = status === 403 ? challengeIn(dataJson) : undefined;
    if (!challenge) return 'false';
    // The headers of later requests contain the challenge, so that the server accepts them.
    proof = challenge;
    return 'solved';
  },
};
