export enum EModalType {
  PROMOTION = 'promotion',
  INFORMATION = 'information',
  ECOMMERCE = 'ecommerce',
}

export enum ModalTypes {
  REWARDS = 'Rewards',
}

export enum ModalInteractionEvent {
  IMPRESSION = 'Impression',
  CTA = 'CTA',
  CLOSE = 'Close',
}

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
