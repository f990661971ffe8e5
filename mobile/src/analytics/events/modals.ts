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

/** For the details of a marketing offer. */
export const logImpressionViewDetailsModalEvent = impressionLogger('View Details', EModalType.PROMOTION);
/** "TC" stands for terms and conditions. */
export const logImpressionTCModalEvent = impressionLogger('T&C', EModalType.INFORMATION);
export const logImpressionLocationShareModalEvent = impressionLogger('Location Share', EModalType.INFORMATION);
export const logImpressionCustomizeModalEvent = impressionLogger('Customize', EModalType.ECOMMERCE);
/** Analytics counts checkout as a modal. */
export const logImpressionCheckoutModalEvent = impressionLogger('Checkout', EModalType.ECOMMERCE);

/** Also for the redeem link of a featured deal. */
export const logCTAViewDetailsModalEvent = ctaLogger('View Details');
export const logCTALocationShareModalEvent = ctaLogger('Location Share');
export const logCTACustomizeModalEvent = ctaLogger('Customize');

export const logCloseCheckoutModalEvent = closeLogger('Checkout', EModalType.ECOMMERCE);
export const logCloseTCModalEvent = closeLogger('T&C', EModalType.INFORMATION);
export const logCloseCustomizeModalEvent = closeLogger('Customize', EModalType.ECOMMERCE);

export const logFarAwayModal = () =>
  modal({
    modal_interaction: IMPRESSION,
    modal_name: EFarAwayModalEvent.FAR_AWAY,
    modal_type: EModalEvent.INFORMATION,
  });
/** Pass the text of the pressed button. */
export const logFarAwayModalCTAClick = ctaLogger(EFarAwayModalEvent.FAR_AWAY);

/** For the bag's alert about a deal or promo code. */
export function logImpressionPromoModalEvent(name?: string): void {
  if (name) impressionLogger(name, EModalType.INFORMATION)();
}

export function logCTAPromoModalEvent(name?: string, linkText?: string): void {
  if (name && linkText) ctaLogger(name, EModalType.INFORMATION)(linkText);
}

/** For a press on a button, use `logCTAPromoModalEvent`. */
export function logClosePromoModal(name?: string): void {
  if (name) closeLogger(name, EModalType.INFORMATION)();
}

const sessionEndModal = createEventLogger(ANALYTICS_EVENTS.MODAL, {
  modal_name: ESessionEndModalEvent.SESSION_END,
  modal_type: EModalEvent.INFORMATION,
});

export const logSessionEndModal = () => sessionEndModal({ modal_interaction: EModalEvent.IMPRESSION });

export const logSessionEndModalCTAClick = () =>
  sessionEndModal({ modal_interaction: EModalEvent.CTA_CLICK, link_text: ESessionEndModalEvent.LINK_TEXT });

const rewardsModal = createEventLogger(ANALYTICS_EVENTS.MODAL, { modal_type: ModalTypes.REWARDS });

/** For a message of the loyalty program. */
export const logCommunicationModalImpression = (name?: string) =>
  rewardsModal({ modal_interaction: IMPRESSION, modal_name: name });

export const logCommunicationModalEvent = (name?: string, linkText?: string) =>
  rewardsModal({ modal_interaction: CTA, modal_name: name, link_text: linkText });

export const logCommunicationModalCloseEvent = (name?: string) => logCommunicationModalEvent(name, CLOSE);
