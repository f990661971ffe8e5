/** The parameters of a deep link, such as `$deeplink_path`, which names the page to open. */
export type DeepLinkParams = Record<string, unknown>;

/** What the app has read from a deep link, such as its parameters. */
export type DeepLinkData = {
  error?: boolean;
  params?: DeepLinkParams;
  uri?: string;
  /**
   * True if the app must not open the link's page, for example after a payment. The link's promo code is still applied.
   */
  opensNoPage?: boolean;
  navigateTo?: string;
  otherData?: Record<string, unknown>;
};

/** An error that the deep link service has reported. `error` is always true. */
export type DeepLinkError = { error: boolean; errorMessage?: string };

export type DeeplinkState = {
  /** Data of a deep link. Kept after its page was opened, for later analytics events. */
  deeplinkParams: DeepLinkData;
  clickedDeeplink: boolean;
  deepLinkError?: DeepLinkError;
  /** False if the app still has to follow the link in `deeplinkParams`. */
  isDeeplinkEmpty: boolean;
};

export const deeplinkInitialState: DeeplinkState = {
  deeplinkParams: {},
  clickedDeeplink: false,
  isDeeplinkEmpty: true,
};
