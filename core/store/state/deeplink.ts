export type DeepLinkParams = Record<string, unknown>;

/** What the app has read from a deep link, such as its parameters and the page to open. */
export type DeepLinkData = {
  error?: boolean;
  params?: DeepLinkParams;
  uri?: string;
  /** True if the app must not open the link's page any more. The link's promo code is still applied. */
  opensNoPage?: boolean;
  navigateTo?: string;
  otherData?: Record<string, unknown>;
};

export type DeepLinkError = { error: boolean; errorMessage?: string };

export type DeeplinkState = {
  /** The latest deep link. Kept after its page was opened, for the analytics events of a later sign-up or purchase. */
  deeplinkParams: DeepLinkData;
  clickedDeeplink: boolean;
  deepLinkError?: DeepLinkError;
  /** True if there is no deep link whose page the app still has to open. */
  isDeeplinkEmpty: boolean;
};

export const deeplinkInitialState: DeeplinkState = {
  deeplinkParams: {},
  clickedDeeplink: false,
  isDeeplinkEmpty: true,
};
