/** Used if the content system lacks a text. The app replaces placeholders, such as `{name}`. */
export const fallbackConstants = {
  Offers: {
    BAG_LOYALTY_BANNER_HAVE_PROMOCODE_REWARD: 'HAVE A PROMO CODE OR REWARDS?',
    BAG_LOYALTY_BANNER_PROMOCODE_REWARD_APPLIED_CHECKOUT: 'Apply it and see at checkout',
    PROMOCODE_EXPIRED_ERROR:
      'The items in your bag do not qualify for the promo code, the location is not participating, or the promo code has expired.',
    APP_NOT_ENOUGH_POINTS_HEADING: 'Score Rewards and Exclusive Offers',
    APP_NOT_ENOUGH_POINTS_MESSAGE:
      'Earn points for every eligible dollar. Each order gets you closer to unlocking a reward.',
    APP_TIER_PROGRESS_TOP_TIER_TEXT: '12 points per dollar unlocked',
    APP_TORCHING_CHECKIN_TITLE: 'Check in to play Trivia',
    APP_TORCHING_CHECKIN_SUCCESS_DESCRIPTION:
      'You’re checked in, head to the Play page to start earning points for Trivia.',
    APP_TORCHING_CHECKIN_SUCCESS_GREETING: 'Nice!',
  },
  Account: {
    APP_DISCOVER_NOW_HEADING: 'DISCOVER NOW',
    APP_WHATS_NEW_HEADING: 'WHAT’S NEW',
    APP_FIRST_LOGIN_GREETING: 'WELCOME, {name}!',
    APP_NOT_FIRST_LOGIN_GREETING: 'WELCOME BACK, {name}!',
    APP_TIER_MEMBER_STRING: '{tierName}',
    APP_TIER_TORCHING_STRING_YEAR: '{year} {tierName} member',
    // biome-ignore lint/suspicious/noTemplateCurlyInString: a dollar sign before a placeholder
    APP_STATUS_INFO: 'Spend ${amount} to reach {nextTierName} Status',
    APP_TIER_STATUS_PROGRESS: 'Progress towards gaining status for {year}',
  },
};
