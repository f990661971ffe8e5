/** Pages on which events about rewards or deals happen, for the analytics parameter `reward_placement`. */
export enum RewardPlacementTypes {
  /** Logged when the customer returns a reward to get its points back. */
  REWARDS_PAGE = 'Rewards',
  /** Logged when the customer scans or enters a receipt to earn points. */
  REWARDS_SCREEN = 'Rewards Page',
  DEAL_DETAILS_PAGE = 'Deal Details Page',
  DEAL_LIST_PAGE = 'Deals List page',
}

/** Values of the parameter `reward_redemption`: where the customer redeems the deal. */
export enum RewardRedemptionType {
  ONLINE = 'Online',
  IN_STORE = 'In-Store',
  NOT_APPLICABLE = 'Not Applicable',
}

/**
 * The analytics parameter `error_message` if the customer couldn't earn points with a receipt. Every reason has the
 * same message.
 */
export enum ScanReceiptErrors {
  SCAN_ERROR_INVALID = 'Claim number is invalid',
}

/** Values of the parameter `reward_engagement`: what the customer does with rewards, deals and receipts. */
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
