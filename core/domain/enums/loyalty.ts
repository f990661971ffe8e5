export enum ECertificateStatuses {
  ACTIVE = 'CERT_ACTIVE',
  INACTIVE = 'CERT_INACTIVE',
  PENDING_CANCELLATION = 'PENDING_CANCELLATION',
}

export enum EYourRewardsTypes {
  OFFER = 'OFFER',
  CERTIFICATE = 'CERTIFICATE',
}

export enum ETierCodes {
  /** The tier code of members who joined before there were tiers. Also used if the back end sends no code. */
  LEGACY = '0',
  BASE = 'BASE',
  ELITE = 'ELITE',
}

/** The `tier` of a modal that is only shown to this tier's members. The codes of all tiers are in `ETierCodes`. */
export enum Tier {
  BASE = 'BASE',
  ELITE = 'ELITE',
}

export enum ETierRequirement {
  ELIGIBLE_YTD_SPEND = 'ELIGIBLE_YTD_SPEND',
  QUALIFIED_VISITS = 'QUALIFIED_VISITS',
}

export enum ERewardsActivityType {
  ADJUSTMENT = 'ADJUSTMENT',
  BASE_EARN = 'BASE_EARN',
  CERTIFICATE_REDEMPTION = 'CERTIFICATE_REDEMPTION',
  CANCELLED_CERTIFICATE = 'CANCELLED_CERTIFICATE',
  BONUS = 'BONUS',
  EXPIRED = 'EXPIRED',
}

export enum ECheckInReqStatus {
  SUCCESS = 'SUCCESS',
  FAIL = 'FAIL',
}

export enum EReceiptClaimNumberRequestType {
  CLAIM_NUMBER = 'CLAIM_NUMBER',
  RECEIPT_DETAILS = 'RECEIPT_DETAILS',
  SCAN_QR_CODE = 'SCAN_QR_CODE',
}

export enum EConfirmationModalVariant {
  CLAIM_NUMBER = 'CLAIM_NUMBER',
  RECEIPT_DETAILS = 'RECEIPT_DETAILS',
  SCAN_QR_CODE = 'SCAN_QR_CODE',
}

/** Which rewards a request asks for. */
export enum RewardStatus {
  ALL = 'ALL',
  OPEN = 'OPEN',
  LOCKED = 'LOCKED',
  REDEEMED = 'REDEEMED',
}

export enum ERewardsScreen {
  LIST = 'List',
  DETAIL = 'Detail',
  CAROUSEL = 'Carousel',
}
