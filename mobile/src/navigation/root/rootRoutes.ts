/*
 * Lists the root routes as data: an entry joins a route name with the kind of its presentation, a
 * function that returns its component and, where needed, a title and extra options. The types tie
 * the props of the component to the name, so a wrong pairing can fail at compile time. The texts
 * and the brand check are evaluated once, while this module loads, so the brand and the language
 * must be settled before the first import. The `screen` functions run later, when a caller asks
 * for a component.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import type { PageOverTabs, ScreenProps } from '../../config/navigation/routeParams';
import { EAppRoutes as App, EModalScreens as Modal } from '../../config/navigation/routes';
import { t } from '../../locales/t';
import { lazyScreen } from '../../screens/lazyScreen';
import { GeneralLoaderScreen } from '../GeneralLoaderScreen';
import { HeadsUpModal } from '../HeadsUpModal';
import { AppTabs } from '../tabs/AppTabs';
import { type RouteKind, SLIDE_LIKE_THE_PLATFORM, withDuration } from './useRouteKindOptions';

/**
 * `${Name}` turns an enum member into its plain string, such as `Modal.HEADS_UP` into 'HEADS_UP'.
 * Without this the condition would fail for string literals, because TypeScript doesn't accept a
 * string enum member where the equal literal is expected. A name within `PageOverTabs['over']`
 * gets a screen that may rely on the `ScreenProps` of that route. Any other name gets `object`, so
 * under strict function types a function component with required props doesn't fit there, and such
 * a screen has to find its data in another way.
 */
type RootRouteNamed<Name extends App | Modal> = {
  /**
   * The literal type of this field selects the member of the `RootRoute` union, and with it the
   * type that `screen` must have. A plain `App | Modal` here would lose this link, and the props
   * would then be checked against a mixture of all the routes.
   */
  name: Name;
  /**
   * Decides the defaults that the screen starts from, so an entry states just its differences in
   * `options`. For example, `BAG_CHANGES` stays an 'editPage' and merely turns its gesture off,
   * and the three 'blur' modals differ in the number given to `withDuration`: 500 for two of them
   * and 1000 for `TORCHING_REWARDS_STATUS_MODAL`. Choose the kind by the wanted behaviour rather
   * than by the name: several names that end in MODAL are an 'editPage' or 'blur'.
   */
  kind: RouteKind;
  /** A function, so that the code of most screens isn't loaded at the start. */
  screen: () => ComponentType<`${Name}` extends PageOverTabs['over'] ? ScreenProps<`${Name}`> : object>;
  /**
   * Text that is already translated, not a translation key. Leave it out where one fixed text
   * can't serve: `REDEEM_DEAL` has none here, and its tests find 'Select Products' for one brand
   * and set of parameters but 'Select Your Item' for another. In this table the entries with a
   * title are of the kind 'editPage', though not every 'editPage' has one, as `REWARD_DETAILS`
   * shows.
   */
  title?: string;
  /** These options override the default options of the screen's `kind`. */
  options?: StackNavigationOptions;
};

/** The type depends on `name`, so that TypeScript can check the props of `screen`. */
export type RootRoute = { [Name in App | Modal]: RootRouteNamed<Name> }[App | Modal];

/**
 * Shared by the pages that change a product or its parts, so that their headers read the same. It
 * is translated once, when the module loads, so a later change of language wouldn't reach these
 * titles.
 */
const MODIFY = t('navigation.header.modify');
/**
 * When a screen takes the place of another by a replace, React Navigation animates it like a push
 * unless told otherwise. With 'pop' the new screen appears as if the customer went back to it.
 * This suits the tabs and the profile prompts, which use it below. An ordinary push or pop of
 * these screens isn't affected.
 */
const REPLACED_AS_POP: StackNavigationOptions = { animationTypeForReplace: 'pop' };

/**
 * `APP_TABS` must stay first: a stack navigator starts at its first screen unless it is given
 * another initial route, and a test checks this position. The other entries are grouped by kind
 * for the reader. Use a name once, since React Navigation rejects two screens with the same name
 * in one navigator. The array type checks the entries one by one but doesn't demand one for each
 * enum member, so a new name also needs an entry here. `AppTabs`, `HeadsUpModal` and
 * `GeneralLoaderScreen` are imported directly, so their code loads together with this table.
 */
export const ROOT_ROUTES: RootRoute[] = [
  { name: App.APP_TABS, kind: 'plain', screen: () => AppTabs, options: REPLACED_AS_POP },
  {
    name: App.UPDATE_PROFILE_PROMPTS_STACK,
    kind: 'plain',
    screen: lazyScreen('UpdateProfilePromptsScreen'),
    options: REPLACED_AS_POP,
  },
  { name: App.CHECKOUT_STACK, kind: 'plain', screen: lazyScreen('CheckoutStackScreen') },
  { name: App.LOCATIONS_STACK, kind: 'plain', screen: lazyScreen('LocationsStackScreen') },
  { name: Modal.TAKE_SELFIE, kind: 'plain', screen: lazyScreen('TakeSelfieScreen') },
  { name: App.DELIVERY_STACK, kind: 'card', screen: lazyScreen('DeliveryStackScreen') },

  { name: App.ACCOUNT_STACK, kind: 'sheet', screen: lazyScreen('AccountStackScreen') },
  { name: App.LEGAL_INFO_STACK, kind: 'sheet', screen: lazyScreen('LegalInfoStackScreen') },
  { name: App.SETTINGS_STACK, kind: 'sheet', screen: lazyScreen('SettingsStackScreen') },
  {
    name: App.ROOT_DEALS_STACK,
    kind: 'sheet',
    screen: lazyScreen('DealsStackScreen'),
    options: isBrandIn(BRAND_IDS.Mervos) ? SLIDE_LIKE_THE_PLATFORM : undefined,
  },
  { name: App.SUPPORT_INFO_STACK, kind: 'sheet', screen: lazyScreen('SupportInfoStackScreen') },

  { name: Modal.ACCOUNT_THANK_YOU_MODAL, kind: 'sheet', screen: lazyScreen('AccountThankYouModal') },
  { name: Modal.SHARE_LOCATION, kind: 'sheet', screen: lazyScreen('LocationConfirmation') },
  { name: Modal.SELECT_INTENSITY, kind: 'sheet', screen: lazyScreen('IntensityModal') },
  { name: Modal.ADD_GIFT_CARD_NOBIX, kind: 'sheet', screen: lazyScreen('AddGiftCardModal') },
  { name: Modal.USE_GIFT_CARD_MODAL_NOBIX, kind: 'sheet', screen: lazyScreen('UseGiftCardModal') },
  { name: Modal.SELECT_SIZE, kind: 'sheet', screen: lazyScreen('ProductSizeModal') },
  { name: Modal.CANCEL_ORDER, kind: 'sheet', screen: lazyScreen('CancelOrderModal') },
  { name: Modal.CANCEL_ORDER_CONFIRMATION_MODAL, kind: 'sheet', screen: lazyScreen('CancelOrderConfirmationModal') },
  { name: Modal.APPLIED_PROMO_EXPIRED_ALERT, kind: 'sheet', screen: lazyScreen('PromoCodeExpirationAlert') },
  { name: Modal.STORE_IS_CLOSED_ALERT, kind: 'sheet', screen: lazyScreen('StoreIsClosedAlert') },
  { name: Modal.STORE_INFO, kind: 'sheet', screen: lazyScreen('OrderStoreInfoModal') },
  { name: Modal.CHECKOUT_ERROR_MODAL, kind: 'sheet', screen: lazyScreen('PaymentErrorModal') },
  { name: Modal.MORE_OPTIONS_MODAL, kind: 'sheet', screen: lazyScreen('MoreOptionsModal') },
  { name: Modal.CHANGE_AVATAR, kind: 'sheet', screen: lazyScreen('ChangeAvatarModal') },
  { name: Modal.REMOVE_AVATAR, kind: 'sheet', screen: lazyScreen('RemoveAvatarModal') },
  { name: Modal.REMOVE_ACCOUNT, kind: 'sheet', screen: lazyScreen('DeleteAccountModal') },
  { name: Modal.AUTH_MODAL, kind: 'sheet', screen: lazyScreen('AuthModal') },
  { name: Modal.MEMBER_BENEFIT_MODAL, kind: 'sheet', screen: lazyScreen('MemberBenefitsModal') },
  { name: Modal.POINTS_SUMMARY_MODAL, kind: 'sheet', screen: lazyScreen('TorchingRewardsPointsSummaryModal') },
  { name: Modal.PAYMENT_CONFIRMATION_MODAL, kind: 'sheet', screen: lazyScreen('PaymentConfirmation') },
  { name: Modal.EDIT_CREDIT_CARD, kind: 'sheet', screen: lazyScreen('EditCard') },
  { name: Modal.REMOVE_UNAVAILABLE_ITEMS, kind: 'sheet', screen: lazyScreen('RemoveUnavailableItems') },
  { name: Modal.DEALS_ALERT, kind: 'sheet', screen: lazyScreen('DealsAlertModal') },
  { name: Modal.CHANGE_PASSWORD, kind: 'sheet', screen: lazyScreen('ChangePassword') },
  { name: Modal.EMAIL_SENT, kind: 'sheet', screen: lazyScreen('EmailSent') },
  { name: Modal.EDIT_CUSTOMER_INFO, kind: 'sheet', screen: lazyScreen('EditCustomerInfoModal') },
  { name: Modal.REWARDS_ENTER_CLAIM_NUMBER, kind: 'sheet', screen: lazyScreen('EnterClaimNumberModal') },
  { name: Modal.REWARDS_ENTER_RECEIPT_DETAILS, kind: 'sheet', screen: lazyScreen('EnterReceiptDetailsModal') },
  {
    name: Modal.REWARDS_RECEIPT_DETAILS_FLOW_CONFIRMATION_MODAL,
    kind: 'sheet',
    screen: lazyScreen('ReceiptClaimConfirmationModal'),
  },
  { name: Modal.CHECKIN_RESPONSE_MODAL, kind: 'sheet', screen: lazyScreen('CheckInResponseModal') },
  { name: Modal.FAR_AWAY_MODAL, kind: 'sheet', screen: lazyScreen('FarAwayModal') },
  { name: Modal.USER_CHECKIN, kind: 'sheet', screen: lazyScreen('CheckInModal') },
  { name: Modal.SESSION_END_MODAL, kind: 'sheet', screen: lazyScreen('SessionEndModal') },
  { name: Modal.FEE_MODAL, kind: 'sheet', screen: lazyScreen('FeeModal') },
  { name: Modal.ORDERING_DISABLED_MODAL, kind: 'sheet', screen: lazyScreen('OrderingDisabledModal') },
  { name: Modal.USER_CHECKIN_WRAPPER, kind: 'sheet', screen: lazyScreen('CheckInDrawer') },
  { name: Modal.USER_CHECK_IN_INFO, kind: 'sheet', screen: lazyScreen('CheckInInfo') },
  { name: Modal.APP_MENU_SCREEN, kind: 'sheet', screen: lazyScreen('AppMenuScreen') },
  { name: Modal.REDEEM_POINTS_MODAL, kind: 'sheet', screen: lazyScreen('RedeemPointsModal') },
  { name: Modal.REWARDS_PUSH_MODAL, kind: 'sheet', screen: lazyScreen('RewardsPushModal') },
  { name: Modal.DELIVERY_ALERT_MODAL, kind: 'sheet', screen: lazyScreen('DeliveryAlertModal') },
  { name: Modal.CHECKIN_MULTIPLE_ORDERS_MODAL, kind: 'sheet', screen: lazyScreen('CheckInMultipleOrdersModal') },
  { name: Modal.HEADS_UP, kind: 'sheet', screen: () => HeadsUpModal },

  { name: Modal.HOME_ONBOARDING, kind: 'overlay', screen: lazyScreen('HomeOnboardingScreen') },
  { name: Modal.ONBOARDING_COMPLETED, kind: 'overlay', screen: lazyScreen('OnboardingCompletedModal') },

  {
    name: Modal.EXPERIENCE_INFO_MODAL,
    kind: 'blur',
    screen: lazyScreen('ExperienceInfoModal'),
    options: withDuration(500),
  },
  {
    name: Modal.TORCHING_REWARDS_STATUS_MODAL,
    kind: 'blur',
    screen: lazyScreen('TorchingRewardsStatusModal'),
    options: withDuration(1000),
  },
  {
    name: Modal.COMMUNICATION_MODAL,
    kind: 'blur',
    screen: lazyScreen('CommunicationModal'),
    options: withDuration(500),
  },

  {
    name: Modal.USE_GIFT_CARD_NOBIX,
    kind: 'editPage',
    screen: lazyScreen('UseGiftCardFullModal'),
    title: t('giftCard.useGiftCard'),
  },
  { name: Modal.PRODUCT_MODIFY, kind: 'editPage', screen: lazyScreen('ProductModifyScreen'), title: MODIFY },
  { name: Modal.PRODUCT_CHOOSE_ITEM_GROUP, kind: 'chooseItemPage', screen: lazyScreen('ChooseProductInGroup') },
  { name: Modal.PRODUCT_COMBO_REVIEW, kind: 'editPage', screen: lazyScreen('ProductComboReview') },
  { name: Modal.PRODUCT_CUSTOMIZE, kind: 'editPage', screen: lazyScreen('CustomizeProduct') },
  { name: Modal.PRODUCT_MODIFY_WITH_TABS, kind: 'editPage', screen: lazyScreen('ProductModifierTabs'), title: MODIFY },
  {
    name: Modal.PRODUCT_CHANGE,
    kind: 'editPage',
    screen: lazyScreen('ProductChangeScreen'),
    title: t('menu.productDetails.selectAnother'),
  },
  { name: Modal.SAUCE_LIST, kind: 'editPage', screen: lazyScreen('SauceList'), title: MODIFY },
  {
    name: Modal.OFFER_DETAILS,
    kind: 'editPage',
    screen: lazyScreen('OfferDetails'),
    title: t('offers.navigation.header'),
  },
  { name: Modal.MODIFY_LIST, kind: 'editPage', screen: lazyScreen('ModifyList'), title: MODIFY },
  { name: Modal.EXTRAS_MODIFIER_MODAL, kind: 'editPage', screen: lazyScreen('ExtrasModifierList'), title: MODIFY },
  { name: Modal.MODIFY_MODIFIER_MODAL, kind: 'editPage', screen: lazyScreen('ModifyModifierList'), title: MODIFY },
  {
    name: Modal.PRODUCT_SINGLE_MODIFY,
    kind: 'editPage',
    screen: lazyScreen('SingleProductDetailsScreen'),
    title: MODIFY,
  },
  {
    name: Modal.PRODUCT_COMBO_MODIFY,
    kind: 'editPage',
    screen: lazyScreen('ComboProductDetailsScreen'),
    title: MODIFY,
  },
  {
    name: Modal.ADD_CONDIMENTS,
    kind: 'editPage',
    screen: lazyScreen('CondimentsModal'),
    title: t('navigation.header.chooseCondiments'),
  },
  { name: Modal.LEGAL_MESSAGE, kind: 'editPage', screen: lazyScreen('LegalMessageModal') },
  {
    name: Modal.SHEERID_WEBVIEW,
    kind: 'editPage',
    screen: lazyScreen('SheerIDWebview'),
    title: t('components.teacherBanner.verify'),
  },
  {
    name: Modal.BAG_CHANGES,
    kind: 'editPage',
    screen: lazyScreen('BagChangesScreen'),
    title: t('bagChanges.navTitle'),
    // A swipe would return to checkout without the required changes to the bag.
    options: { gestureEnabled: false },
  },
  {
    name: Modal.MY_TEAMS_DETAILS,
    kind: 'editPage',
    screen: lazyScreen('MyTeamDetailScreen'),
    title: t('navigation.header.teams'),
  },
  {
    name: Modal.REWARDS_SCAN_RECEIPT,
    kind: 'editPage',
    screen: lazyScreen('ScanReceiptScreen'),
    title: t('navigation.header.scanReceipt'),
  },
  { name: Modal.REWARD_DETAILS, kind: 'editPage', screen: lazyScreen('RewardDetailsScreen') },
  {
    name: Modal.CHANGE_PICKUP_OPTIONS,
    kind: 'editPage',
    screen: lazyScreen('ChangePickUpOption'),
    title: t('orders.orderDetails.changePickUpOption'),
  },
  {
    name: Modal.CHECKIN_STALL_NUMBER,
    kind: 'editPage',
    screen: lazyScreen('CheckInStallNumber'),
    title: t('checkInDrawer.inRangeOfPickUpStore.title'),
  },

  { name: Modal.FULL_LOADER, kind: 'loader', screen: lazyScreen('LoaderScreen') },
  { name: Modal.GENERAL_FULL_LOADER, kind: 'loader', screen: () => GeneralLoaderScreen },

  { name: Modal.REDEEM_DEAL, kind: 'redeemPage', screen: lazyScreen('RedeemDealNavigator') },
];
