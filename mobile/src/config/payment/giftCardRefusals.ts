/** The app compares these texts with the back end's response, so they must match exactly. */
export enum ADD_GIFT_CARD_VALIDATION {
  GIFT_CARD_IN_USE = 'Card is already assigned to customer wallet',
  ZERO_BALANCE = 'Card has zero balance',
  INACTIVE = 'Card inactive',
}
