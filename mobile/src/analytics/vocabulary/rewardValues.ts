/** Values of `reward_placement`. */
export enum RewardPlacementTypes {
  /** The customer returns a reward to get its points back. */
  REWARDS_PAGE = 'Rewards',
  /** The customer scans or enters a receipt to earn points. */
  REWARDS_SCREEN = 'Rewards Page',
  DEAL_DETAILS_PAGE = 'Deal Details Page',
  DEAL_LIST_PAGE = 'Deals List page',
}

/** Values of `reward_redemption`. */
export enum RewardRedemptionType {
  ONLINE = 'Online',
  IN_STORE = 'In-Store',
  NOT_APPLICABLE = 'Not Applicable',
}

/** Every reason for a failed receipt has the same message. */
export enum ScanReceiptErrors {
  SCAN_ERROR_INVALID = 'Claim number is invalid',
}

/** Values of `reward_engagement`. */
export enum RewardEngagementTypes {
  REFUND_POINTS = 'Refund Points',
  ACTIVATE_OFFERS = 'Activate Offers',
  VIEW_OFFER_DETAILS = 'View Offer Details',
  REDEEM = 'Redeem',
  VIEW_FOOD_DETAILS = 'View Food Details',
  VIEW_DETAILS = 'View Details',
  VIEW_EVENTS = 'View Events',
  VIEW_MERCH = 'View Merch',
  REDEEM_REWARDS = 'Redeem Rewards',
  REMOVE_REWARDS = 'Remove Rewards',
  SCAN_INITIATION = 'Scan Receipt',
  SCAN_SUCCESS = 'Scan QR Code - Success',
  SCAN_FAILURE = 'Scan QR Code - Failure',
  SCAN_MANUAL_ENTRY = 'Manually Enter Receipt Info',
  SCAN_MANUAL_ENTRY_SUCCESS = 'Manual Entry - Success',
  SCAN_MANUAL_ENTRY_FAILURE = 'Manual Entry - Failure',
  REACTIVATE = 'RE-ACTIVATE',
  SWAP = 'SWAP',
  CONFIRM = 'Confirm',
  VIEW_DEAL = 'VIEW DEAL',
  REDEEM_ONLINE = 'REDEEM ONLINE',
  REDEEM_INSTORE = 'REDEEM IN-STORE',
  TRY_AGAIN_LATER = 'TRY AGAIN LATER',
}
