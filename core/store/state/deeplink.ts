/** For example `$deeplink_path`, which names the page to open. */
export type DeepLinkParams = Record<string, unknown>;

export type DeepLinkData = {
  error?: boolean;
  params?: DeepLinkParams;
  uri?: string;
  /** If true, the link only applies its promo code, and opens no page. */
  opensNoPage?: boolean;
  navigateTo?: string;
  otherData?: Record<string, unknown>;
};

/** `error` is always true. */
export type DeepLinkError = { error: boolean; errorMessage?: string };

export type DeeplinkState = {
  /** Kept after the link's page was opened, for later analytics events. */
  deeplinkParams: DeepLinkData;
  clickedDeeplink: boolean;
  deepLinkError?: DeepLinkError;
  /** True if no deep link is waiting to be opened. `deeplinkParams` can still contain an earlier link. */
  isDeeplinkEmpty: boolean;
};

export const deeplinkInitialState: DeeplinkState = {
  deeplinkParams: {},
  clickedDeeplink: false,
  isDeeplinkEmpty: true,
};
