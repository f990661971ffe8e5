/** The status of a certificate, which is a reward that customers buy with points. */
export enum ECertificateStatuses {
  ACTIVE = 'CERT_ACTIVE',
  INACTIVE = 'CERT_INACTIVE',
  /** The customer has asked to return the certificate and get the points back. */
  PENDING_CANCELLATION = 'PENDING_CANCELLATION',
}

/** The two kinds of rewards in the customer's list: offers, and certificates bought with points. */
export enum EYourRewardsTypes {
  OFFER = 'OFFER',
  CERTIFICATE = 'CERTIFICATE',
}

/** The codes of the members' tiers (levels) in the rewards program. */
export enum ETierCodes {
  /** The tier code of members who joined before there were tiers. Also used if the back end sends no code. */
  LEGACY = '0',
  BASE = 'BASE',
  ELITE = 'ELITE',
}

/**
 * The tier that a modal about the rewards program describes. For a member's own tier, use `ETierCodes`, which also
 * contains `LEGACY`.
 */
export enum Tier {
  BASE = 'BASE',
  ELITE = 'ELITE',
}

/** What members need for a tier: to spend enough in a year, or to visit often enough. Not used at present. */
export enum ETierRequirement {
  ELIGIBLE_YTD_SPEND = 'ELIGIBLE_YTD_SPEND',
  QUALIFIED_VISITS = 'QUALIFIED_VISITS',
}

/** Why the customer's points have changed. `BASE_EARN` stands for the points of an order. */
export enum ERewardsActivityType {
  ADJUSTMENT = 'ADJUSTMENT',
  BASE_EARN = 'BASE_EARN',
  CERTIFICATE_REDEMPTION = 'CERTIFICATE_REDEMPTION',
  CANCELLED_CERTIFICATE = 'CANCELLED_CERTIFICATE',
  BONUS = 'BONUS',
  EXPIRED = 'EXPIRED',
}

/**
 * Whether the customer's last request ("req") to check in for points has succeeded. The check-in for picking up an
 * order doesn't use these values.
 */
export enum ECheckInReqStatus {
  SUCCESS = 'SUCCESS',
  FAIL = 'FAIL',
}

/** How the customer claims the points of a receipt: by its claim number, by its details, or by scanning its QR code. */
export enum EReceiptClaimNumberRequestType {
  CLAIM_NUMBER = 'CLAIM_NUMBER',
  RECEIPT_DETAILS = 'RECEIPT_DETAILS',
  SCAN_QR_CODE = 'SCAN_QR_CODE',
}

/**
 * Variants of the modal that shows whether a receipt earned points. Each variant belongs to one way of claiming these
 * points.
 */
export enum EConfirmationModalVariant {
  CLAIM_NUMBER = 'CLAIM_NUMBER',
  RECEIPT_DETAILS = 'RECEIPT_DETAILS',
  SCAN_QR_CODE = 'SCAN_QR_CODE',
}

/** The status of the rewards that a request asks for. `ALL` asks for all rewards. */
export enum RewardStatus {
  ALL = 'ALL',
  OPEN = 'OPEN',
  LOCKED = 'LOCKED',
  REDEEMED = 'REDEEMED',
}

/** For analytics: where in the app the customer buys a reward, or opens its details. */
export enum ERewardsScreen {
  LIST = 'List',
  DETAIL = 'Detail',
  CAROUSEL = 'Carousel',
}
