/*
 * Turns a message from the play page into an analytics event, a sign-in request, both or neither,
 * and ignores other origins.
 */
import { originOf, type WebViewMessage } from '@corvane/platform';
import { z } from 'zod';
import { isTrusted } from '../../../components/webPage/isTrusted';
import { BuildConfig } from '../../../config/BuildConfig';

/**
 * A `name` or `parameters` of the wrong type becomes undefined instead of failing the whole
 * message, so a valid `command` still counts.
 */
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

export function readPlayMessage(message: WebViewMessage) {
  const isHeard = isTrusted(message, [originOf(BuildConfig.PLAY_FAN_HUB_URL)]);
  const { name, parameters, command, url } = (isHeard && playMessage.safeParse(parse(message.data)).data) || {};
  return {
    event: name && parameters ? { name, parameters } : undefined,
    wantsSignIn: command === 'navigate' && url === '/account/log-in/',
  };
}
