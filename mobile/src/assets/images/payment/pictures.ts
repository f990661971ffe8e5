// Our own drawings, because the card networks' logos may only be used with a license.
export { default as GiftCardViewPng } from './GiftCard/gift-card-view.png';
export { default as AmexIcon } from './payment-systems/amex.png';
export { default as DiscoverIcon } from './payment-systems/discover.png';
export { default as MastercardIcon } from './payment-systems/mastercard.png';
export { default as VisaIcon } from './payment-systems/visa.png';
export { default as VisaCheckIcon } from './payment-systems/visa_checkmark_circle_blue.png';
