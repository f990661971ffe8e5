/** The places in the app that a link may name. */
export const LINK_PATHS = {
  Home: 'home',
  Settings: 'permissions/notification-prompt',
  /** Also menu/category, then a sub-category, a product, or both. */
  Menu: 'menu',
  Bag: 'bag',
  /** Also locations/id. */
  Locations: 'locations',
  Account: 'account',
  Profile: 'profile',
  AccountRewards: 'account/rewards',
  Orders: 'account/orders',
  OrdersSummary: 'orders',
  /** Also rewards/id. */
  Rewards: 'rewards',
  /** Also deals/id. */
  Deals: 'deals',
  GiftCard: 'gift-card',
  Promos: 'promos',
  /** promo-code?code=SAVE10 */
  Promocode: 'promo-code',
  ForYou: 'for-you',
  /** products?item_id=42 */
  Products: 'products',
  Registration: 'registration',
} as const;

export const LINK_QUERY = { ProductId: 'item_id', CategoryId: 'category_id' } as const;
