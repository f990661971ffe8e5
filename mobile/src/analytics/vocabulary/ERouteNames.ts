/**
 * The names of pages, lists and entry points in analytics events. They say, for example, where the customer has pressed
 * "Sign in", or from which list a product was added to the bag.
 */
export enum ERouteNames {
  MAIN_NAVIGATION_MENU = 'Main Navigation Menu',
  BAG_LIST = 'Bag List',
  EMPTY_BAG = 'Empty Bag',
  CHECK_IN_CARD = 'Check In Card',
  JOIN_DEALS = 'Join Deals',
  MENU = 'Menu',
  OFFER_DETAILS = 'Offer Details',
  ORDER_DETAILS = 'Order Details',
  ORDERS_LIST = 'Orders List',
  EMPTY_ORDERS = 'Empty Orders',
  PLAY = 'Play',
  PRODUCT_DETAILS = 'Product Details',
  REWARDS = 'Rewards',
  GUEST_REWARDS = 'Guest Rewards',
  MAIN_BANNER = 'Main Banner',
  COMMUNICATION_MODAL = 'Communication Modal',
  EXPLORE_MORE_CARD = 'Explore More Card',
  TOP_PICKS = 'Top Picks',
  SUGGESTED_SELL = 'Suggested Sell',
  RECENT_ORDERS = 'Recent Orders',
  WHATS_NEW_CARD = 'Whats New',
  ACCOUNT = 'Account',
  CHECKOUT = 'Checkout',
  DRINK_CARRIER = 'Drink Carrier',
  CONDIMENTS = 'Condiments',
  FAVOURITES = 'Favourites',
  EARN_POINTS_INFO = 'Earn Points Info',
}
