import { createEventLogger } from '../logAnalyticsEvent';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';
import {
  EFarAwayModalEvent,
  EModalEvent,
  EModalType,
  ESessionEndModalEvent,
  ModalInteractionEvent,
  ModalTypes,
} from '../vocabulary/modalValues';

const { IMPRESSION, CTA, CLOSE } = ModalInteractionEvent;
const modal = createEventLogger(ANALYTICS_EVENTS.MODAL);

const createLoggers = (interaction: ModalInteractionEvent) => (name: string, type: EModalType) => () =>
  modal({ modal_interaction: interaction, modal_name: name, modal_type: type });

const impressionLogger = createLoggers(IMPRESSION);
const closeLogger = createLoggers(CLOSE);

const ctaLogger = (name: string, type?: EModalType) => (linkText?: string) =>
  modal({
    modal_interaction: EModalEvent.CTA_CLICK,
    modal_name: name,
    link_text: linkText,
    ...(type && { modal_type: type }),
  });

/** Logs that the details of a marketing offer were shown. */
export const logImpressionViewDetailsModalEvent = impressionLogger('View Details', EModalType.PROMOTION);
/** Logs that legal terms were shown ("TC": terms and conditions). */
export const logImpressionTCModalEvent = impressionLogger('T&C', EModalType.INFORMATION);
/** Logs that the app has asked the customer to share the phone's location. */
export const logImpressionLocationShareModalEvent = impressionLogger('Location Share', EModalType.INFORMATION);
/** Logs that the page for modifying an item of a combo or a deal was shown. */
export const logImpressionCustomizeModalEvent = impressionLogger('Customize', EModalType.ECOMMERCE);
/** Logs that checkout was shown. Analytics counts this page as a modal. */
export const logImpressionCheckoutModalEvent = impressionLogger('Checkout', EModalType.ECOMMERCE);

/** Logs a press on a button ("call to action", CTA) in an offer's details, or on the redeem link of a featured deal. */
export const logCTAViewDetailsModalEvent = ctaLogger('View Details');
/** Logs the customer's answer when the app asks them to share the phone's location. */
export const logCTALocationShareModalEvent = ctaLogger('Location Share');
/** Logs a press on "Save" or "Cancel" on the page for modifying an item of a combo or a deal. */
export const logCTACustomizeModalEvent = ctaLogger('Customize');

/** Logs that checkout was closed. Analytics counts this page as a modal. */
export const logCloseCheckoutModalEvent = closeLogger('Checkout', EModalType.ECOMMERCE);
/** Logs that the page with the legal terms was closed ("TC": terms and conditions). */
export const logCloseTCModalEvent = closeLogger('T&C', EModalType.INFORMATION);
/** Logs a press on the close button in the header of the "Customize" page. */
export const logCloseCustomizeModalEvent = closeLogger('Customize', EModalType.ECOMMERCE);

/** Logs that the warning about a far-away restaurant was shown. */
export const logFarAwayModal = () =>
  modal({
    modal_interaction: IMPRESSION,
    modal_name: EFarAwayModalEvent.FAR_AWAY,
    modal_type: EModalEvent.INFORMATION,
  });
/**
 * Logs how the customer has closed the warning about a far-away restaurant. Pass the text of the pressed button ("call
 * to action", CTA).
 */
export const logFarAwayModalCTAClick = ctaLogger(EFarAwayModalEvent.FAR_AWAY);

/** Logs that the bag has shown an alert about a deal or promo code. */
export function logImpressionPromoModalEvent(name?: string): void {
  if (name) impressionLogger(name, EModalType.INFORMATION)();
}

/** Logs a press on a button of the bag's alert about a deal or promo code. */
export function logCTAPromoModalEvent(name?: string, linkText?: string): void {
  if (name && linkText) ctaLogger(name, EModalType.INFORMATION)(linkText);
}

/**
 * Logs that the customer has closed the bag's alert about a deal or promo code. For a press on one of its buttons, use
 * `logCTAPromoModalEvent`.
 */
export function logClosePromoModal(name?: string): void {
  if (name) closeLogger(name, EModalType.INFORMATION)();
}

const sessionEndModal = createEventLogger(ANALYTICS_EVENTS.MODAL, {
  modal_name: ESessionEndModalEvent.SESSION_END,
  modal_type: EModalEvent.INFORMATION,
});

/** Logs that the message about the expired session was shown. */
export const logSessionEndModal = () => sessionEndModal({ modal_interaction: EModalEvent.IMPRESSION });

/** Logs a press on the button in the message about the expired session. */
export const logSessionEndModalCTAClick = () =>
  sessionEndModal({ modal_interaction: EModalEvent.CTA_CLICK, link_text: ESessionEndModalEvent.LINK_TEXT });

const rewardsModal = createEventLogger(ANALYTICS_EVENTS.MODAL, { modal_type: ModalTypes.REWARDS });

/** Logs that a message of the loyalty program was shown. */
export const logCommunicationModalImpression = (name?: string) =>
  rewardsModal({ modal_interaction: IMPRESSION, modal_name: name });

/** Logs a press on a button or link in a message of the loyalty program. */
export const logCommunicationModalEvent = (name?: string, linkText?: string) =>
  rewardsModal({ modal_interaction: CTA, modal_name: name, link_text: linkText });

/** Logs that the customer has closed a message of the loyalty program. */
export const logCommunicationModalCloseEvent = (name?: string) => logCommunicationModalEvent(name, CLOSE);
