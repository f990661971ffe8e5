/**
 * The names of pages and lists in analytics events, not the routes' own names (`RouteName`). Product tiles also use
 * these names to decide what to show.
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
