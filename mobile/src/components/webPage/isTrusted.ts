import { LogLevel, logger } from '@corvane/core';
import type { WebViewMessage } from '@corvane/platform';
import { LOG_EVENT_TYPE } from '../../config/constants/logging';

const reported = new Set<string>();

/**
 * Logs the origin of an ignored message from a web page. If a trusted page moves to another host, this log reveals it.
 */
export function logIgnoredOrigin(origin: string): void {
  if (reported.has(origin)) return;
  reported.add(origin);
  const eventName = 'web_page_not_trusted';
  // Never log the message itself, because it can contain card data.
  void logger({ level: LogLevel.WARN, eventType: LOG_EVENT_TYPE, eventName, params: { origin } });
}

/**
 * True if the message comes from one of these origins. Ignore other messages, because a web view can navigate to any
 * site.
 */
export function isTrusted({ origin }: WebViewMessage, origins: readonly string[]): boolean {
  if (origins.includes(origin)) return true;
  logIgnoredOrigin(origin);
  return false;
}
