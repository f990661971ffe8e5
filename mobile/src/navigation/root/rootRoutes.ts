import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import type { PageOverTabs, ScreenProps } from '../../config/navigation/routeParams';
import { EAppRoutes as App, EModalScreens as Modal } from '../../config/navigation/routes';
import { t } from '../../locales/t';
import { later } from '../../screens/later';
import { GeneralLoaderScreen } from '../GeneralLoaderScreen';
import { HeadsUpModal } from '../HeadsUpModal';
import { AppTabs } from '../tabs/AppTabs';
import { type RouteKind, SLIDE_LIKE_THE_PLATFORM, withDuration } from './useRouteKindOptions';

type RootRouteNamed<Name extends App | Modal> = {
  name: Name;
  kind: RouteKind;
  /** A function, so that the screen's code loads when it is first opened. */
  screen: () => ComponentType<`${Name}` extends PageOverTabs['over'] ? ScreenProps<`${Name}`> : object>;
  title?: string;
  /** Laid over the kind's. */
  options?: StackNavigationOptions;
};

export type RootRoute = { [Name in App | Modal]: RootRouteNamed<Name> }[App | Modal];

const MODIFY = t('navigation.header.modify');
const REPLACED_AS_POP: StackNavigationOptions = { animationTypeForReplace: 'pop' };

export const ROOT_ROUTES: RootRoute[] = [
  { name: App.APP_TABS, kind: 'plain', screen: () => AppTabs, options: REPLACED_AS_POP },
  {
    name: App.UPDATE_PROFILE_PROMPTS_STACK,
    kind: 'plain',
    screen: later('UpdateProfilePromptsScreen'),
    options: REPLACED_AS_POP,
  },
  { name: App.CHECKOUT_STACK, kind: 'plain', screen: later('CheckoutStackScreen') },
  { name: App.LOCATIONS_STACK, kind: 'plain', screen: later('LocationsStackScreen') },
  { name: Modal.TAKE_SELFIE, kind: 'plain', screen: later('TakeSelfieScreen') },
  { name: App.DELIVERY_STACK, kind: 'card', screen: later('DeliveryStackScreen') },

  { name: App.ACCOUNT_STACK, kind: 'sheet', screen: later('AccountStackScreen') },
  { name: App.LEGAL_INFO_STACK, kind: 'sheet', screen: later('LegalInfoStackScreen') },
  { name: App.SETTINGS_STACK, kind: 'sheet', screen: later('SettingsStackScreen') },
  {
    name: App.ROOT_DEALS_STACK,
    kind: 'sheet',
    screen: later('DealsStackScreen'),
    options: isBrandIn(BRAND_IDS.Mervos) ? SLIDE_LIKE_THE_PLATFORM : undefined,
  },
  { name: App.SUPPORT_INFO_STACK, kind: 'sheet', screen: later('SupportInfoStackScreen') },

  { name: Modal.ACCOUNT_THANK_YOU_MODAL, kind: 'sheet', screen: later('AccountThankYouModal') },
  { name: Modal.SHARE_LOCATION, kind: 'sheet', screen: later('LocationConfirmation') },
  { name: Modal.SELECT_INTENSITY, kind: 'sheet', screen: later('IntensityModal') },
  { name: Modal.ADD_GIFT_CARD_NOBIX, kind: 'sheet', screen: later('AddGiftCardModal') },
  { name: Modal.USE_GIFT_CARD_MODAL_NOBIX, kind: 'sheet', screen: later('UseGiftCardModal') },
  { name: Modal.SELECT_SIZE, kind: 'sheet', screen: later('ProductSizeModal') },
  { name: Modal.CANCEL_ORDER, kind: 'sheet', screen: later('CancelOrderModal') },
  { name: Modal.CANCEL_ORDER_CONFIRMATION_MODAL, kind: 'sheet', screen: later('CancelOrderConfirmationModal') },
  { name: Modal.APPLIED_PROMO_EXPIRED_ALERT, kind: 'sheet', screen: later('PromoCodeExpirationAlert') },
  { name: Modal.STORE_IS_CLOSED_ALERT, kind: 'sheet', screen: later('StoreIsClosedAlert') },
  { name: Modal.STORE_INFO, kind: 'sheet', screen: later('OrderStoreInfoModal') },
  { name: Modal.CHECKOUT_ERROR_MODAL, kind: 'sheet', screen: later('PaymentErrorModal') },
  { name: Modal.MORE_OPTIONS_MODAL, kind: 'sheet', screen: later('MoreOptionsModal') },
  { name: Modal.CHANGE_AVATAR, kind: 'sheet', screen: later('ChangeAvatarModal') },
  { name: Modal.REMOVE_AVATAR, kind: 'sheet', screen: later('RemoveAvatarModal') },
  { name: Modal.REMOVE_ACCOUNT, kind: 'sheet', screen: later('DeleteAccountModal') },
  { name: Modal.AUTH_MODAL, kind: 'sheet', screen: later('AuthModal') },
  { name: Modal.MEMBER_BENEFIT_MODAL, kind: 'sheet', screen: later('MemberBenefitsModal') },
  { name: Modal.POINTS_SUMMARY_MODAL, kind: 'sheet', screen: later('TorchingRewardsPointsSummaryModal') },
  { name: Modal.PAYMENT_CONFIRMATION_MODAL, kind: 'sheet', screen: later('PaymentConfirmation') },
  { name: Modal.EDIT_CREDIT_CARD, kind: 'sheet', screen: later('EditCard') },
  { name: Modal.REMOVE_UNAVAILABLE_ITEMS, kind: 'sheet', screen: later('RemoveUnavailableItems') },
  { name: Modal.DEALS_ALERT, kind: 'sheet', screen: later('DealsAlertModal') },
  { name: Modal.CHANGE_PASSWORD, kind: 'sheet', screen: later('ChangePassword') },
  { name: Modal.EMAIL_SENT, kind: 'sheet', screen: later('EmailSent') },
  { name: Modal.EDIT_CUSTOMER_INFO, kind: 'sheet', screen: later('EditCustomerInfoModal') },
  { name: Modal.REWARDS_ENTER_CLAIM_NUMBER, kind: 'sheet', screen: later('EnterClaimNumberModal') },
  { name: Modal.REWARDS_ENTER_RECEIPT_DETAILS, kind: 'sheet', screen: later('EnterReceiptDetailsModal') },
  {
    name: Modal.REWARDS_RECEIPT_DETAILS_FLOW_CONFIRMATION_MODAL,
    kind: 'sheet',
    screen: later('ReceiptClaimConfirmationModal'),
  },
  { name: Modal.CHECKIN_RESPONSE_MODAL, kind: 'sheet', screen: later('CheckInResponseModal') },
  { name: Modal.FAR_AWAY_MODAL, kind: 'sheet', screen: later('FarAwayModal') },
  { name: Modal.USER_CHECKIN, kind: 'sheet', screen: later('CheckInModal') },
  { name: Modal.SESSION_END_MODAL, kind: 'sheet', screen: later('SessionEndModal') },
  { name: Modal.FEE_MODAL, kind: 'sheet', screen: later('FeeModal') },
  { name: Modal.ORDERING_DISABLED_MODAL, kind: 'sheet', screen: later('OrderingDisabledModal') },
  { name: Modal.USER_CHECKIN_WRAPPER, kind: 'sheet', screen: later('CheckInDrawer') },
  { name: Modal.USER_CHECK_IN_INFO, kind: 'sheet', screen: later('CheckInInfo') },
  { name: Modal.APP_MENU_SCREEN, kind: 'sheet', screen: later('AppMenuScreen') },
  { name: Modal.REDEEM_POINTS_MODAL, kind: 'sheet', screen: later('RedeemPointsModal') },
  { name: Modal.REWARDS_PUSH_MODAL, kind: 'sheet', screen: later('RewardsPushModal') },
  { name: Modal.DELIVERY_ALERT_MODAL, kind: 'sheet', screen: later('DeliveryAlertModal') },
  { name: Modal.CHECKIN_MULTIPLE_ORDERS_MODAL, kind: 'sheet', screen: later('CheckInMultipleOrdersModal') },
  { name: Modal.HEADS_UP, kind: 'sheet', screen: () => HeadsUpModal },

  { name: Modal.HOME_ONBOARDING, kind: 'overlay', screen: later('HomeOnboardingScreen') },
  { name: Modal.ONBOARDING_COMPLETED, kind: 'overlay', screen: later('OnboardingCompletedModal') },

  { name: Modal.EXPERIENCE_INFO_MODAL, kind: 'blur', screen: later('ExperienceInfoModal'), options: withDuration(500) },
  {
    name: Modal.TORCHING_REWARDS_STATUS_MODAL,
    kind: 'blur',
    screen: later('TorchingRewardsStatusModal'),
    options: withDuration(1000),
  },
  { name: Modal.COMMUNICATION_MODAL, kind: 'blur', screen: later('CommunicationModal'), options: withDuration(500) },

  {
    name: Modal.USE_GIFT_CARD_NOBIX,
    kind: 'editPage',
    screen: later('UseGiftCardFullModal'),
    title: t('giftCard.useGiftCard'),
  },
  { name: Modal.PRODUCT_MODIFY, kind: 'editPage', screen: later('ProductModifyScreen'), title: MODIFY },
  { name: Modal.PRODUCT_CHOOSE_ITEM_GROUP, kind: 'chooseItemPage', screen: later('ChooseProductInGroup') },
  { name: Modal.PRODUCT_COMBO_REVIEW, kind: 'editPage', screen: later('ProductComboReview') },
  { name: Modal.PRODUCT_CUSTOMIZE, kind: 'editPage', screen: later('CustomizeProduct') },
  { name: Modal.PRODUCT_MODIFY_WITH_TABS, kind: 'editPage', screen: later('ProductModifierTabs'), title: MODIFY },
  {
    name: Modal.PRODUCT_CHANGE,
    kind: 'editPage',
    screen: later('ProductChangeScreen'),
    title: t('menu.productDetails.selectAnother'),
  },
  { name: Modal.SAUCE_LIST, kind: 'editPage', screen: later('SauceList'), title: MODIFY },
  { name: Modal.OFFER_DETAILS, kind: 'editPage', screen: later('OfferDetails'), title: t('offers.navigation.header') },
  { name: Modal.MODIFY_LIST, kind: 'editPage', screen: later('ModifyList'), title: MODIFY },
  { name: Modal.EXTRAS_MODIFIER_MODAL, kind: 'editPage', screen: later('ExtrasModifierList'), title: MODIFY },
  { name: Modal.MODIFY_MODIFIER_MODAL, kind: 'editPage', screen: later('ModifyModifierList'), title: MODIFY },
  { name: Modal.PRODUCT_SINGLE_MODIFY, kind: 'editPage', screen: later('SingleProductDetailsScreen'), title: MODIFY },
  { name: Modal.PRODUCT_COMBO_MODIFY, kind: 'editPage', screen: later('ComboProductDetailsScreen'), title: MODIFY },
  {
    name: Modal.ADD_CONDIMENTS,
    kind: 'editPage',
    screen: later('CondimentsModal'),
    title: t('navigation.header.chooseCondiments'),
  },
  { name: Modal.LEGAL_MESSAGE, kind: 'editPage', screen: later('LegalMessageModal') },
  {
    name: Modal.SHEERID_WEBVIEW,
    kind: 'editPage',
    screen: later('SheerIDWebview'),
    title: t('components.teacherBanner.verify'),
  },
  {
    name: Modal.BAG_CHANGES,
    kind: 'editPage',
    screen: later('BagChangesScreen'),
    title: t('bagChanges.navTitle'),
    // A swipe would lead back to a checkout that can't price this bag. The page's own ways out lead to the bag.
    options: { gestureEnabled: false },
  },
  {
    name: Modal.MY_TEAMS_DETAILS,
    kind: 'editPage',
    screen: later('MyTeamDetailScreen'),
    title: t('navigation.header.teams'),
  },
  {
    name: Modal.REWARDS_SCAN_RECEIPT,
    kind: 'editPage',
    screen: later('ScanReceiptScreen'),
    title: t('navigation.header.scanReceipt'),
  },
  { name: Modal.REWARD_DETAILS, kind: 'editPage', screen: later('RewardDetailsScreen') },
  {
    name: Modal.CHANGE_PICKUP_OPTIONS,
    kind: 'editPage',
    screen: later('ChangePickUpOption'),
    title: t('orders.orderDetails.changePickUpOption'),
  },
  {
    name: Modal.CHECKIN_STALL_NUMBER,
    kind: 'editPage',
    screen: later('CheckInStallNumber'),
    title: t('checkInDrawer.inRangeOfPickUpStore.title'),
  },

  { name: Modal.FULL_LOADER, kind: 'loader', screen: later('LoaderScreen') },
  { name: Modal.GENERAL_FULL_LOADER, kind: 'loader', screen: () => GeneralLoaderScreen },

  { name: Modal.REDEEM_DEAL, kind: 'redeemPage', screen: later('RedeemDealNavigator') },
];
