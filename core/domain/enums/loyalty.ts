export enum ECertificateStatuses {
  ACTIVE = 'CERT_ACTIVE',
  INACTIVE = 'CERT_INACTIVE',
  /** The customer has asked to return the certificate and get the points back. */
  PENDING_CANCELLATION = 'PENDING_CANCELLATION',
}

export enum EYourRewardsTypes {
  OFFER = 'OFFER',
  CERTIFICATE = 'CERTIFICATE',
}

export enum ETierCodes {
  /** Members who joined before there were tiers. Also used if the back end sends no code. */
  LEGACY = '0',
  BASE = 'BASE',
  ELITE = 'ELITE',
}

/** For a modal about the rewards program. `ETierCodes` has a member's own tier. */
export enum Tier {
  BASE = 'BASE',
  ELITE = 'ELITE',
}

/** Unused. */
export enum ETierRequirement {
  ELIGIBLE_YTD_SPEND = 'ELIGIBLE_YTD_SPEND',
  QUALIFIED_VISITS = 'QUALIFIED_VISITS',
}

/** `BASE_EARN` stands for the points of an order. */
export enum ERewardsActivityType {
  ADJUSTMENT = 'ADJUSTMENT',
  BASE_EARN = 'BASE_EARN',
  CERTIFICATE_REDEMPTION = 'CERTIFICATE_REDEMPTION',
  CANCELLED_CERTIFICATE = 'CANCELLED_CERTIFICATE',
  BONUS = 'BONUS',
  EXPIRED = 'EXPIRED',
}

/** The check-in for points, not for picking up an order. */
export enum ECheckInReqStatus {
  SUCCESS = 'SUCCESS',
  FAIL = 'FAIL',
}

export enum EReceiptClaimNumberRequestType {
  CLAIM_NUMBER = 'CLAIM_NUMBER',
  RECEIPT_DETAILS = 'RECEIPT_DETAILS',
  SCAN_QR_CODE = 'SCAN_QR_CODE',
}

/** A variant for each way of claiming a receipt's points. */
export enum EConfirmationModalVariant {
  CLAIM_NUMBER = 'CLAIM_NUMBER',
  RECEIPT_DETAILS = 'RECEIPT_DETAILS',
  SCAN_QR_CODE = 'SCAN_QR_CODE',
}

export enum RewardStatus {
  ALL = 'ALL',
  OPEN = 'OPEN',
  LOCKED = 'LOCKED',
  REDEEMED = 'REDEEMED',
}

/** For analytics. */
export enum ERewardsScreen {
  LIST = 'List',
  DETAIL = 'Detail',
  CAROUSEL = 'Carousel',
}
