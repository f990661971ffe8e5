/** Values of the parameter `modal_type`. */
export enum EModalType {
  PROMOTION = 'promotion',
  INFORMATION = 'information',
  ECOMMERCE = 'ecommerce',
}

/** The `modal_type` of `CommunicationModal`. */
export enum ModalTypes {
  REWARDS = 'Rewards',
}

/** Values of the parameter `modal_interaction`. */
export enum ModalInteractionEvent {
  IMPRESSION = 'Impression',
  CTA = 'CTA',
  CLOSE = 'Close',
}

/** Values of `modal_interaction`, and one of `modal_type`: `INFORMATION`. */
export enum EModalEvent {
  IMPRESSION = 'Impression',
  INFORMATION = 'Information',
  CTA_CLICK = 'CTA Click',
}

/** The name of `FarAwayModal` in analytics events. */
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
