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

export type LinkParams = Record<string, string | boolean | undefined>;
export type OpenedLink = { error?: string | null; params?: LinkParams; uri?: string };
export type ContentItem = { canonicalId: string; properties: object };

export type ShareSheet = {
  /** `contentMetadata.customMetadata` travels in the link. */
  item: { canonicalId: string; properties: { contentMetadata: { customMetadata: Record<string, string> } } };
  shareOptions: { messageHeader: string; messageBody: string; emailSubject: string; text: string };
  linkProperties: { feature: string; channel: string; campaign: string };
  /** Where the link leads on each kind of device. The phones' addresses end in a query. */
  controlParams: { $ios_url: string; $android_url: string; $desktop_url?: string };
};

/** The events that the service knows by itself; any other name makes a custom event. */
export enum EAttributionEvent {
  LOGIN = 'LOGIN',
  COMPLETE_REGISTRATION = 'COMPLETE_REGISTRATION',
  VIEW_ITEM = 'VIEW_ITEM',
  ADD_TO_CART = 'ADD_TO_CART',
  VIEW_CART = 'VIEW_CART',
  PURCHASE = 'PURCHASE',
}

/** A link that carries `$…` parameters is one of the service's own; any other is a plain link. */
function paramsOf(uri: string): LinkParams {
  const query = Object.fromEntries(new URLSearchParams(/\?([^#]*)/.exec(uri)?.[1]));
  return Object.keys(query).some((name) => name.startsWith('$'))
    ? { ...query, '+clicked_branch_link': true, '~referring_link': uri }
    : { '+clicked_branch_link': false, '+non_branch_link': uri };
}

/** The system may hand it out only once. */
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

/** Deep links and campaign attribution. */
export const attribution = {
  disableTracking: (isDisabled: boolean) => record('disableTracking', isDisabled),
  setMetadata: (name: string, value: string) => record('setMetadata', name, value),
  setConsent: (consent: { eea: boolean; adPersonalization: boolean; adUserData: boolean }) =>
    record('setConsent', consent),
  createContentItem: async (canonicalId: string, properties: object): Promise<ContentItem> => ({
    canonicalId,
    properties,
  }),
  logEvent: async (name: string, items: ContentItem[] | undefined, eventData?: object) =>
    record('logEvent', name, items, eventData),

  /** Makes a link to the item and offers it in the system's share sheet. */
  async showShareSheet(sheet: ShareSheet): Promise<void> {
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

  /** Keeps the last link that arrives before the first subscription: the system offers each only once. */
  keepLatestLink(): () => void {
    stopHolding = onAnyLink((uri) => {
      latestLink = uri;
    });
    return stopHolding;
  },

  /** To be called when the root has closed. Android may open it again in the same run of the app, by another link. */
  forgetInitialLink(): void {
    isInitialLinkTaken = false;
    latestLink = undefined;
    initialLink = undefined;
  },

  /** Whether a link started the app, or came while it started. */
  isStartedByLink: async (): Promise<boolean> => !!(latestLink ?? (await linkAtStart())),

  /** The first subscriber also gets the held link, or else the one that started the app. */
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
