/** Values of the analytics parameter `modal_type`. */
export enum EModalType {
  PROMOTION = 'promotion',
  INFORMATION = 'information',
  ECOMMERCE = 'ecommerce',
}

/** The `modal_type` for messages about the loyalty programme. */
export enum ModalTypes {
  REWARDS = 'Rewards',
}

/**
 * Values of the analytics parameter `modal_interaction`. For a press on a button, use `EModalEvent.CTA_CLICK`. Only
 * loyalty messages use `CTA`.
 */
export enum ModalInteractionEvent {
  IMPRESSION = 'Impression',
  CTA = 'CTA',
  CLOSE = 'Close',
}

/**
 * Values for analytics events about modals: `INFORMATION` for the parameter `modal_type`, `IMPRESSION` and `CTA_CLICK`
 * for `modal_interaction`.
 */
export enum EModalEvent {
  IMPRESSION = 'Impression',
  INFORMATION = 'Information',
  CTA_CLICK = 'CTA Click',
}

/** In analytics events, the name of the warning that the restaurant is far away. */
export enum EFarAwayModalEvent {
  FAR_AWAY = 'Far Away',
}

/**
 * The strings that analytics events contain for the "session expired" message: the message's name and its button's
 * label.
 */
export enum ESessionEndModalEvent {
  SESSION_END = 'Your Session Timed Out',
  LINK_TEXT = 'Got It',
}

/** In analytics events, the name of the message that suggests an app update. */
export enum EAppUpdateModalEvent {
  APP_UPDATE = 'App Update',
}
