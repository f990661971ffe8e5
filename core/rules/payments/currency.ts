export enum ECurrencyCodes {
  USD = 'USD',
}

/** All brands sell in US dollars. */
export const getCurrencyCode = (): ECurrencyCodes => ECurrencyCodes.USD;
