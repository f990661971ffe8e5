import { LogLevel, logger } from '@corvane/core';
import type { WebViewMessage } from '@corvane/platform';
import { LOG_EVENT_TYPE } from '../../config/constants/logging';

const reported = new Set<string>();

/** This log reveals if a trusted page has moved to another host. */
export function logIgnoredOrigin(origin: string): void {
  if (reported.has(origin)) return;
  reported.add(origin);
  const eventName = 'web_page_not_trusted';
  // Never log the message itself, because it can contain card data.
  void logger({ level: LogLevel.WARN, eventType: LOG_EVENT_TYPE, eventName, params: { origin } });
}

/** Ignore messages from other origins, because a web view can navigate to any site. */
export function isTrusted({ origin }: WebViewMessage, origins: readonly string[]): boolean {
  if (origins.includes(origin)) return true;
  logIgnoredOrigin(origin);
  return false;
}
