/** Values of `modal_type`, except for messages about the loyalty program. */
export enum EModalType {
  PROMOTION = 'promotion',
  INFORMATION = 'information',
  ECOMMERCE = 'ecommerce',
}

/** The value of `modal_type` for messages about the loyalty program. */
export enum ModalTypes {
  REWARDS = 'Rewards',
}

/** Values of `modal_interaction`. `CTA` is only for loyalty messages: others use `EModalEvent.CTA_CLICK`. */
export enum ModalInteractionEvent {
  IMPRESSION = 'Impression',
  CTA = 'CTA',
  CLOSE = 'Close',
}

/** `INFORMATION` is a `modal_type`. `IMPRESSION` and `CTA_CLICK` are values of `modal_interaction`. */
export enum EModalEvent {
  IMPRESSION = 'Impression',
  INFORMATION = 'Information',
  CTA_CLICK = 'CTA Click',
}

export enum EFarAwayModalEvent {
  FAR_AWAY = 'Far Away',
}

export enum ESessionEndModalEvent {
  SESSION_END = 'Your Session Timed Out',
  LINK_TEXT = 'Got It',
}

export enum EAppUpdateModalEvent {
  APP_UPDATE = 'App Update',
}
