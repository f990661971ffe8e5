import { createEventLogger } from '../logAnalyticsEvent';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';

const banner = createEventLogger(ANALYTICS_EVENTS.BANNER);

/** Logs a press on a banner's sign-up button. For other events, use `logBannerAnalyticEvents`. */
export const logBannerEvents = () =>
  banner({ event_category: 'Account', user_action: 'Sign-Up Now', event_label: 'Banner', event_value: 'banner_event' });

type Banner = { name?: string; type?: string; isLoggedIn?: boolean; linkText?: string; placement?: string };

/** `interaction` is "Impression" or "CTA Click". */
export const logBannerAnalyticEvents = (interaction: string, { name, type, isLoggedIn, linkText, placement }: Banner) =>
  banner({
    banner_interaction: interaction,
    banner_name: name,
    banner_type: type,
    banner_placement: placement,
    is_logged_in: isLoggedIn,
    ...(linkText && { link_text: linkText }),
  });

export const logBannerCTAEvent = (name?: string, type?: string, linkText?: string, placement?: string) =>
  logBannerAnalyticEvents('CTA Click', { name, type, linkText, placement });

export const logBannerImpressionEvent = (name?: string, type?: string, isLoggedIn?: boolean, placement?: string) =>
  logBannerAnalyticEvents('Impression', { name, type, isLoggedIn, placement });
