export enum ECurrencyCodes {
  USD = 'USD',
}

export const getCurrencyCode = (): ECurrencyCodes => ECurrencyCodes.USD;
