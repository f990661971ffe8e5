import { originOf, type WebViewMessage } from '@corvane/platform';
import { z } from 'zod';
import { BuildConfig } from '../../../config/BuildConfig';

const playMessage = z.object({
  name: z.string().optional().catch(undefined),
  parameters: z.record(z.string(), z.unknown()).optional().catch(undefined),
  command: z.unknown().optional(),
  url: z.unknown().optional(),
});

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** What the play page asks for. The web view also passes on messages of other sites that it was led to; those ask nothing. */
export function readPlayMessage({ data, origin }: WebViewMessage) {
  const message =
    origin === originOf(BuildConfig.PLAY_FAN_HUB_URL) ? playMessage.safeParse(parse(data)).data : undefined;
  const { name, parameters, command, url } = message ?? {};
  return {
    event: name && parameters ? { name, parameters } : undefined,
    wantsSignIn: command === 'navigate' && url === '/account/log-in/',
  };
}
