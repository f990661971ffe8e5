/**
 * The error messages of the back end's validation when the customer adds a gift card. The app compares them with the
 * response, so they must match exactly.
 */
export enum ADD_GIFT_CARD_VALIDATION {
  GIFT_CARD_IN_USE = 'Card is already assigned to customer wallet',
  ZERO_BALANCE = 'Card has zero balance',
  INACTIVE = 'Card inactive',
}
