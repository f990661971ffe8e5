export enum ECurrencyCodes {
  USD = 'USD',
}

/** Always returns `USD`, because all brands sell in US dollars. */
export const getCurrencyCode = (): ECurrencyCodes => ECurrencyCodes.USD;
