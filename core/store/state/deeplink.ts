export type DeepLinkParams = Record<string, unknown>;

/** A link between its intake and its routing. */
export type DeepLinkData = {
  error?: boolean;
  params?: DeepLinkParams;
  uri?: string;
  /** Its page has been dropped, and only its promo code still counts. */
  opensNoPage?: boolean;
  navigateTo?: string;
  otherData?: Record<string, unknown>;
};

export type DeepLinkError = { error: boolean; errorMessage?: string };

export type DeeplinkState = {
  /** Stays after routing, so that a later sign-up or purchase can be credited to the link. */
  deeplinkParams: DeepLinkData;
  clickedDeeplink: boolean;
  deepLinkError?: DeepLinkError;
  /** No link waits to be routed. */
  isDeeplinkEmpty: boolean;
};

export const deeplinkInitialState: DeeplinkState = {
  deeplinkParams: {},
  clickedDeeplink: false,
  isDeeplinkEmpty: true,
};
