export const APPLE_PAY_OPTIONS = { requiredBillingContactFields: true };

export enum IosPKMerchantCapability {
  PKMerchantCapability3DS = 'PKMerchantCapability3DS',
  PKMerchantCapabilityCredit = 'PKMerchantCapabilityCredit',
  PKMerchantCapabilityDebit = 'PKMerchantCapabilityDebit',
  PKMerchantCapabilityEMV = 'PKMerchantCapabilityEMV',
  PKMerchantCapabilityInstantFundsOut = 'PKMerchantCapabilityInstantFundsOut',
}

export const defaultMerchants = [
  IosPKMerchantCapability.PKMerchantCapability3DS,
  IosPKMerchantCapability.PKMerchantCapabilityCredit,
  IosPKMerchantCapability.PKMerchantCapabilityDebit,
];

export enum IosPKPaymentNetworksEnum {
  PKPaymentNetworkAmex = 'PKPaymentNetworkAmex',
  PKPaymentNetworkBancomat = 'PKPaymentNetworkBancomat',
  PKPaymentNetworkBancontact = 'PKPaymentNetworkBancontact',
  PKPaymentNetworkBarcode = 'PKPaymentNetworkBarcode',
  PKPaymentNetworkCartesBancaires = 'PKPaymentNetworkCartesBancaires',
  PKPaymentNetworkChinaUnionPay = 'PKPaymentNetworkChinaUnionPay',
  PKPaymentNetworkDankort = 'PKPaymentNetworkDankort',
  PKPaymentNetworkDiscover = 'PKPaymentNetworkDiscover',
  PKPaymentNetworkEftpos = 'PKPaymentNetworkEftpos',
  PKPaymentNetworkElectron = 'PKPaymentNetworkElectron',
  PKPaymentNetworkElo = 'PKPaymentNetworkElo',
  PKPaymentNetworkGirocard = 'PKPaymentNetworkGirocard',
  PKPaymentNetworkIDCredit = 'PKPaymentNetworkIDCredit',
  PKPaymentNetworkInterac = 'PKPaymentNetworkInterac',
  PKPaymentNetworkJCB = 'PKPaymentNetworkJCB',
  PKPaymentNetworkMada = 'PKPaymentNetworkMada',
  PKPaymentNetworkMaestro = 'PKPaymentNetworkMaestro',
  PKPaymentNetworkMasterCard = 'PKPaymentNetworkMasterCard',
  PKPaymentNetworkMir = 'PKPaymentNetworkMir',
  PKPaymentNetworkNanaco = 'PKPaymentNetworkNanaco',
  PKPaymentNetworkPostFinance = 'PKPaymentNetworkPostFinance',
  PKPaymentNetworkPrivateLabel = 'PKPaymentNetworkPrivateLabel',
  PKPaymentNetworkQuicPay = 'PKPaymentNetworkQuicPay',
  PKPaymentNetworkSuica = 'PKPaymentNetworkSuica',
  PKPaymentNetworkVPay = 'PKPaymentNetworkVPay',
  PKPaymentNetworkVisa = 'PKPaymentNetworkVisa',
  PKPaymentNetworkWaon = 'PKPaymentNetworkWaon',
}

export enum EAppSupportedPaymentSystems {
  DISCOVER = 'discover',
  JCB = 'jcb',
  AMEX = 'amex',
  MASTERCARD = 'mastercard',
  VISA = 'visa',
}

export const supportedNetworkMap: Record<EAppSupportedPaymentSystems, IosPKPaymentNetworksEnum> = {
  [EAppSupportedPaymentSystems.DISCOVER]: IosPKPaymentNetworksEnum.PKPaymentNetworkDiscover,
  [EAppSupportedPaymentSystems.JCB]: IosPKPaymentNetworksEnum.PKPaymentNetworkJCB,
  [EAppSupportedPaymentSystems.AMEX]: IosPKPaymentNetworksEnum.PKPaymentNetworkAmex,
  [EAppSupportedPaymentSystems.MASTERCARD]: IosPKPaymentNetworksEnum.PKPaymentNetworkMasterCard,
  [EAppSupportedPaymentSystems.VISA]: IosPKPaymentNetworksEnum.PKPaymentNetworkVisa,
};
