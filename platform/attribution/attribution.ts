import { os } from '../device/os';
import { incomingLinks } from '../links/incomingLinks';
import { createEmitter } from '../standIn/createEmitter';
import { createCallRecorder } from '../standIn/serviceCalls';
import { shareLink } from './shareLink';

const record = createCallRecorder('attribution');
const openedInApp = createEmitter<string>();
let isInitialLinkTaken = false;
let latestLink: string | undefined;
let initialLink: Promise<string | null> | undefined;
let stopHolding: (() => void) | undefined;

/**
 * A deep link's URL. Links of the attribution service (`+clicked_branch_link`) also have their query, such as
 * `$deeplink_path`.
 */
export type LinkParams = Record<string, string | boolean | undefined>;
export type OpenedLink = { error?: string | null; params?: LinkParams; uri?: string };
/** What an event is about, such as a product. */
export type ContentItem = { canonicalId: string; properties: object };

export type ShareSheetContent = {
  /** The link gets the entries of `customMetadata` as parameters. */
  item: { canonicalId: string; properties: { contentMetadata: { customMetadata: Record<string, string> } } };
  shareOptions: { messageHeader: string; messageBody: string; emailSubject: string; text: string };
  linkProperties: { feature: string; channel: string; campaign: string };
  /** The start of the link. Must contain a `?`, because parameters are appended with `&`. `$desktop_url` isn't used. */
  controlParams: { $ios_url: string; $android_url: string; $desktop_url?: string };
};

export enum EAttributionEvent {
  LOGIN = 'LOGIN',
  COMPLETE_REGISTRATION = 'COMPLETE_REGISTRATION',
  VIEW_ITEM = 'VIEW_ITEM',
  ADD_TO_CART = 'ADD_TO_CART',
  VIEW_CART = 'VIEW_CART',
  PURCHASE = 'PURCHASE',
}

function paramsOf(uri: string): LinkParams {
  const query = Object.fromEntries(new URLSearchParams(/\?([^#]*)/.exec(uri)?.[1]));
  // Only the attribution service's parameters begin with `$`.
  return Object.keys(query).some((name) => name.startsWith('$'))
    ? { ...query, '+clicked_branch_link': true, '~referring_link': uri }
    : { '+clicked_branch_link': false, '+non_branch_link': uri };
}

/** Remembers the link, because `incomingLinks.initial` removes it from a browser's URL. */
function linkAtStart(): Promise<string | null> {
  initialLink ??= incomingLinks.initial();
  return initialLink;
}

function onAnyLink(listener: (uri: string) => void): () => void {
  const releases = [incomingLinks.onLink(listener), openedInApp.subscribe(listener)];
  return () => {
    for (const release of releases) release();
  };
}

/** Reads deep links, and stands in for a service that finds out which link or ad has led to a purchase. */
export const attribution = {
  disableTracking: (isDisabled: boolean) => record('disableTracking', isDisabled),
  setMetadata: (name: string, value: string) => record('setMetadata', name, value),
  setConsent: (consent: { eea: boolean; adPersonalization: boolean; adUserData: boolean }) =>
    record('setConsent', consent),
  createContentItem: async (canonicalId: string, properties: object): Promise<ContentItem> => ({
    canonicalId,
    properties,
  }),
  /** `name` is an `EAttributionEvent`, or the name of a custom event. */
  logEvent: async (name: string, items: ContentItem[] | undefined, eventData?: object) =>
    record('logEvent', name, items, eventData),

  async showShareSheet(sheet: ShareSheetContent): Promise<void> {
    record('showShareSheet', sheet);
    const { item, shareOptions, controlParams } = sheet;
    const address = os === 'ios' ? controlParams.$ios_url : controlParams.$android_url;
    const link = `${address}&${new URLSearchParams(item.properties.contentMetadata.customMetadata)}`;
    await shareLink({ title: shareOptions.messageHeader, message: shareOptions.messageBody, link });
  },

  /** Follows a link as if the system had opened the app with it. */
  async openLink(uri: string): Promise<void> {
    record('openLink', uri);
    openedInApp.emit(uri);
  },

  /** Keeps the latest link that arrives before `subscribe`, for the first subscriber. */
  keepLatestLink(): () => void {
    stopHolding = onAnyLink((uri) => {
      latestLink = uri;
    });
    return stopHolding;
  },

  /** Call this when the app's root unmounts, because Android can mount it again with another link. */
  forgetInitialLink(): void {
    isInitialLinkTaken = false;
    latestLink = undefined;
    initialLink = undefined;
  },

  /** Also true if a link arrived during the start. */
  isStartedByLink: async (): Promise<boolean> => !!(latestLink ?? (await linkAtStart())),

  /** The first subscriber also gets the latest link that arrived before. */
  subscribe(handlers: { onStart(link: { uri: string }): void; onOpen(link: OpenedLink): void }): () => void {
    const open = (uri: string) => {
      handlers.onStart({ uri });
      handlers.onOpen({ error: null, params: paramsOf(uri), uri });
    };
    stopHolding?.();
    const release = onAnyLink(open);
    if (!isInitialLinkTaken) {
      isInitialLinkTaken = true;
      Promise.resolve(latestLink ?? linkAtStart()).then(
        (uri) => uri && openedInApp.emit(uri),
        (error) => handlers.onOpen({ error: String(error) }),
      );
    }
    return release;
  },
};
