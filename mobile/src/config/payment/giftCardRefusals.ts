/** The exact messages with which the back end refuses to save a gift card. */
export enum ADD_GIFT_CARD_VALIDATION {
  GIFT_CARD_IN_USE = 'Card is already assigned to customer wallet',
  ZERO_BALANCE = 'Card has zero balance',
  INACTIVE = 'Card inactive',
}
