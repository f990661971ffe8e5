/** Values of the parameter `modal_type`. */
export enum EModalType {
  PROMOTION = 'promotion',
  INFORMATION = 'information',
  ECOMMERCE = 'ecommerce',
}

/** The `modal_type` for messages of the loyalty programme, which `CommunicationModal` shows. */
export enum ModalTypes {
  REWARDS = 'Rewards',
}

/** Values of the parameter `modal_interaction`. */
export enum ModalInteractionEvent {
  IMPRESSION = 'Impression',
  CTA = 'CTA',
  CLOSE = 'Close',
}

/**
 * More values for events about modals: `INFORMATION` is a `modal_type`, and the others are values of
 * `modal_interaction`.
 */
export enum EModalEvent {
  IMPRESSION = 'Impression',
  INFORMATION = 'Information',
  CTA_CLICK = 'CTA Click',
}

/** The name of the warning that the restaurant is far away, in analytics events. */
export enum EFarAwayModalEvent {
  FAR_AWAY = 'Far Away',
}

/** The name and the button of the message that the session has expired, in analytics events. */
export enum ESessionEndModalEvent {
  SESSION_END = 'Your Session Timed Out',
  LINK_TEXT = 'Got It',
}

/** The name of the message that suggests an update of the app, in analytics events. */
export enum EAppUpdateModalEvent {
  APP_UPDATE = 'App Update',
}
