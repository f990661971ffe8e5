import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('botDefence');
let proof = 'unchallenged';

function challengeIn(dataJson: string): string | undefined {
  const challenge: unknown = JSON.parse(dataJson)?.challenge;
  return typeof challenge === 'string' ? challenge : undefined;
}

/** The stand-in for a service that lets only the real app, and no bots, call the servers. */
export const botDefence = {
  /** Resolves with the headers for requests to the back end, as a JSON string. */
  getHTTPHeaders: async (): Promise<string> => JSON.stringify({ 'x-bot-proof': proof }),
  /** Handles the response to a rejected request. Resolves with "solved" if the app can now send the request again. */
  async handleResponse(dataJson: string, status: number, _url: string): Promise<string> {
    record('handleResponse', status);
    const challenge = status === 403 ? challengeIn(dataJson) : undefined;
    if (!challenge) return 'false';
    // `getHTTPHeaders` adds the challenge to later requests, so that the server accepts them.
    proof = challenge;
    return 'solved';
  },
};
