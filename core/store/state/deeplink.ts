export type DeepLinkParams = Record<string, unknown>;

/** What the app has read from a deep link, such as its parameters and the page to open. */
export type DeepLinkData = {
  error?: boolean;
  params?: DeepLinkParams;
  uri?: string;
  /**
   * True if the app must not open the link's page any more, for example because the customer has opened another page
   * since. The app still uses the link's promo code.
   */
  opensNoPage?: boolean;
  navigateTo?: string;
  otherData?: Record<string, unknown>;
};

export type DeepLinkError = { error: boolean; errorMessage?: string };

export type DeeplinkState = {
  /** The latest deep link. Kept after its page was opened, to credit a later sign-up or purchase to it. */
  deeplinkParams: DeepLinkData;
  clickedDeeplink: boolean;
  deepLinkError?: DeepLinkError;
  /** False while the app still has to open the page of a deep link. */
  isDeeplinkEmpty: boolean;
};

export const deeplinkInitialState: DeeplinkState = {
  deeplinkParams: {},
  clickedDeeplink: false,
  isDeeplinkEmpty: true,
};
