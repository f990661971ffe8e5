/** Values of the analytics parameter `modal_type`. For messages about the loyalty program, use `ModalTypes` instead. */
export enum EModalType {
  PROMOTION = 'promotion',
  INFORMATION = 'information',
  ECOMMERCE = 'ecommerce',
}

/** The value of `modal_type` for messages about the loyalty program. For other modals, see `EModalType`. */
export enum ModalTypes {
  REWARDS = 'Rewards',
}

/**
 * What happens to a modal: values of the analytics parameter `modal_interaction`. `CTA` ("call to action") is only for
 * loyalty messages. For a press on another modal's button, use `EModalEvent.CTA_CLICK`.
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
