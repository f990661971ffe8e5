/** The back end's exact words for a gift card that it will not save. */
export enum ADD_GIFT_CARD_VALIDATION {
  GIFT_CARD_IN_USE = 'Card is already assigned to customer wallet',
  ZERO_BALANCE = 'Card has zero balance',
  INACTIVE = 'Card inactive',
}
