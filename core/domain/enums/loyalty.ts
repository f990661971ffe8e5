/**
 * The status of a certificate, which is a reward that customers buy with points. `PENDING_CANCELLATION` means that the
 * customer has asked for a refund.
 */
export enum ECertificateStatuses {
  ACTIVE = 'CERT_ACTIVE',
  INACTIVE = 'CERT_INACTIVE',
  PENDING_CANCELLATION = 'PENDING_CANCELLATION',
}

/** The two kinds of rewards in the customer's list: offers, and certificates bought with points. */
export enum EYourRewardsTypes {
  OFFER = 'OFFER',
  CERTIFICATE = 'CERTIFICATE',
}

/** The codes of the tiers in the rewards program. */
export enum ETierCodes {
  /** The tier code of members who joined before there were tiers. Also used if the back end sends no code. */
  LEGACY = '0',
  BASE = 'BASE',
  ELITE = 'ELITE',
}

/**
 * The `tier` of the content for the modal that explains a member's tier. The codes of all tiers are in `ETierCodes`.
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

/** Whether the customer's check-in for the rewards program has succeeded. */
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
 * The variants of the modal that confirms a claim for a receipt's points. The values must equal the keys of
 * `EReceiptClaimNumberRequestType`, because `useClaim` looks up the request type by them.
 */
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

/**
 * Where the customer has bought a reward, for analytics. Refunds always have `DETAIL`, wherever the customer has asked
 * for them.
 */
export enum ERewardsScreen {
  LIST = 'List',
  DETAIL = 'Detail',
  CAROUSEL = 'Carousel',
}
