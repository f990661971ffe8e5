/** The parameters of a deep link, such as `$deeplink_path`, which names the page to open. */
export type DeepLinkParams = Record<string, unknown>;

/** What the app has read from a deep link, such as its parameters. */
export type DeepLinkData = {
  error?: boolean;
  params?: DeepLinkParams;
  uri?: string;
  /** If true, the link only applies its promo code, and opens no page. */
  opensNoPage?: boolean;
  navigateTo?: string;
  otherData?: Record<string, unknown>;
};

/** An error that the deep link service has reported. `error` is always true. */
export type DeepLinkError = { error: boolean; errorMessage?: string };

export type DeeplinkState = {
  /** What the app has read from the latest deep link. Kept after its page was opened, for later analytics events. */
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
