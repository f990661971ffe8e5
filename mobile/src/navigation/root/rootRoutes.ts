import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import type { ScreenProps } from '../../config/navigation/routeParams';
import { EAppRoutes as App, EModalScreens as Modal } from '../../config/navigation/routes';
import { t } from '../../locales/t';
import { AccountStackScreen } from '../../screens/account/AccountStackScreen';
import { AuthModal } from '../../screens/account/AuthModal';
import { ChangeAvatarModal } from '../../screens/account/avatar/ChangeAvatarModal';
import { RemoveAvatarModal } from '../../screens/account/avatar/RemoveAvatarModal';
import { SelectAvatarContainer } from '../../screens/account/avatar/SelectAvatarContainer';
import { TakeSelfieScreen } from '../../screens/account/avatar/TakeSelfieScreen';
import { DeleteAccountModal } from '../../screens/account/deletion/DeleteAccountModal';
import { LegalInfoStackScreen } from '../../screens/account/LegalInfoStackScreen';
import { ChangePassword, EmailSent } from '../../screens/account/PasswordModals';
import { AccountThankYouModal } from '../../screens/account/prompts/AccountThankYouModal';
import { UpdateProfilePromptsScreen } from '../../screens/account/prompts/UpdateProfilePromptsScreen';
import { SheerIDWebview } from '../../screens/account/SheerIDWebview';
import { SettingsStackScreen } from '../../screens/account/settings/SettingsStackScreen';
import { MyTeamDetailScreen } from '../../screens/account/teams/MyTeamDetailScreen';
import { DealsAlertModal } from '../../screens/bag/alerts/DealsAlertModal';
import { DeliveryAlertModal } from '../../screens/bag/alerts/DeliveryAlertModal';
import { FeeModal } from '../../screens/bag/alerts/FeeModal';
import { OrderingDisabledModal } from '../../screens/bag/alerts/OrderingDisabledModal';
import { PromoCodeExpirationAlert } from '../../screens/bag/alerts/PromoCodeExpirationAlert';
import { RemoveUnavailableItems } from '../../screens/bag/alerts/RemoveUnavailableItems';
import { SessionEndModal } from '../../screens/bag/alerts/SessionEndModal';
import { StoreIsClosedAlert } from '../../screens/bag/alerts/StoreIsClosedAlert';
import { BagChangesScreen } from '../../screens/bag/changes/BagChangesScreen';
import { CheckoutStackScreen } from '../../screens/checkout/CheckoutStackScreen';
import { EditCustomerInfoModal } from '../../screens/checkout/customer/EditCustomerInfoModal';
import { FarAwayModal } from '../../screens/checkout/location/FarAwayModal';
import { PaymentErrorModal } from '../../screens/checkout/PaymentErrorModal';
import { MoreOptionsModal } from '../../screens/checkout/payments/paySection/MoreOptionsModal';
import { AddGiftCardModal } from '../../screens/checkout/payments/prepaid/AddGiftCardModal';
import { UseGiftCardFullModal, UseGiftCardModal } from '../../screens/checkout/payments/prepaid/UseGiftCard';
import { ChangePickUpOption } from '../../screens/checkout/time/ChangePickUpOption';
import { DealsStackScreen } from '../../screens/deals/DealsStackScreen';
import { RedeemDealNavigator } from '../../screens/deals/redeem/RedeemDealNavigator';
import { AppMenuScreen } from '../../screens/home/appMenu/AppMenuScreen';
import { SupportInfoStackScreen } from '../../screens/home/appMenu/SupportInfoStackScreen';
import { DeliveryStackScreen } from '../../screens/home/DeliveryStackScreen';
import { OfferDetails } from '../../screens/home/marketing/OfferDetails';
import { HomeOnboardingScreen } from '../../screens/home/onboarding/HomeOnboardingScreen';
import { OnboadringCompletedModal } from '../../screens/home/onboarding/OnboadringCompletedModal';
import { LocationsStackScreen } from '../../screens/locations/LocationsStackScreen';
import { LoaderScreen } from '../../screens/locations/loader/LoaderScreen';
import { LocationConfirmation } from '../../screens/locations/permission/LocationConfirmation';
import { CondimentsModal } from '../../screens/modifiers/CondimentsModal';
import { ExtrasModifierList } from '../../screens/modifiers/extras/ExtrasModifierList';
import { ModifyModifierList } from '../../screens/modifiers/extras/ModifyModifierList';
import { LegalMessageModal } from '../../screens/modifiers/LegalMessageModal';
import { ModifyList } from '../../screens/modifiers/modify/ModifyList';
import { ProductModifierTabs } from '../../screens/modifiers/modify/ProductModifierTabs';
import { ProductModifyScreen } from '../../screens/modifiers/modify/ProductModifyScreen';
import { ProductChangeScreen } from '../../screens/modifiers/ProductChangeScreen';
import { SauceList } from '../../screens/modifiers/sauces/SauceList';
import { CancelOrderConfirmationModal } from '../../screens/orders/cancel/CancelOrderConfirmationModal';
import { CancelOrderModal } from '../../screens/orders/cancel/CancelOrderModal';
import { CheckInDrawer } from '../../screens/orders/checkIn/CheckInDrawer';
import { CheckInInfo } from '../../screens/orders/checkIn/CheckInInfo';
import { CheckInMultipleOrdersModal } from '../../screens/orders/checkIn/CheckInMultipleOrdersModal';
import { CheckInResponseModal } from '../../screens/orders/checkIn/CheckInResponseModal';
import { CheckInStallNumber } from '../../screens/orders/checkIn/CheckInStallNumber';
import { OrderStoreInfoModal } from '../../screens/orders/details/OrderStoreInfoModal';
import { CustomizeProduct } from '../../screens/product/nobix/CustomizeProduct';
import { IntensityModal } from '../../screens/product/nobix/choosers/IntensityModal';
import { ProductSizeModal } from '../../screens/product/nobix/choosers/ProductSizeModal';
import { ChooseProductInGroup } from '../../screens/product/nobix/combo/ChooseProductInGroup';
import { ProductComboReview } from '../../screens/product/nobix/review/ProductComboReview';
import { ComboProductDetailsScreen, SingleProductDetailsScreen } from '../../screens/product/ProductDetailsScreen';
import { RedeemPointsModal } from '../../screens/rewards/certificates/RedeemPointsModal';
import { RewardDetailsScreen } from '../../screens/rewards/certificates/RewardDetailsScreen';
import { CheckInModal } from '../../screens/rewards/checkIn/CheckInModal';
import { CommunicationModal } from '../../screens/rewards/modals/CommunicationModal';
import { ExperienceInfoModal } from '../../screens/rewards/modals/ExperienceInfoModal';
import { MemberBenefitsModal } from '../../screens/rewards/modals/MemberBenefitsModal';
import { TorchingRewardsPointsSummaryModal } from '../../screens/rewards/modals/TorchingRewardsPointsSummaryModal';
import { TorchingRewardsStatusModal } from '../../screens/rewards/modals/TorchingRewardsStatusModal';
import { RewardsPushModal } from '../../screens/rewards/nobix/RewardsPushModal';
import { EnterClaimNumberModal } from '../../screens/rewards/receipts/EnterClaimNumberModal';
import { EnterReceiptDetailsModal } from '../../screens/rewards/receipts/EnterReceiptDetailsModal';
import { ReceiptClaimConfirmationModal } from '../../screens/rewards/receipts/ReceiptClaimConfirmationModal';
import { ScanReceiptScreen } from '../../screens/rewards/receipts/ScanReceiptScreen';
import { EditCard } from '../../screens/wallet/EditCardModal';
import { PaymentConfirmation } from '../../screens/wallet/PaymentConfirmationModal';
import { GeneralLoaderScreen } from '../GeneralLoaderScreen';
import { HeadsUpModal } from '../HeadsUpModal';
import { AppTabs } from '../tabs/AppTabs';
import { lasting, type RouteKind, SIDEWAYS_OR_FROM_BELOW } from './usePresentations';

type RootRouteNamed<Name extends App | Modal> = {
  name: Name;
  kind: RouteKind;
  /** A function, so that the screen's code loads when it is first opened. */
  screen: () => ComponentType<ScreenProps<`${Name}`>>;
  title?: string;
  /** Laid over the kind's. */
  options?: StackNavigationOptions;
};

export type RootRoute = { [Name in App | Modal]: RootRouteNamed<Name> }[App | Modal];

const REPLACED_AS_POP: StackNavigationOptions = { animationTypeForReplace: 'pop' };

export const ROOT_ROUTES: RootRoute[] = [
  { name: App.APP_TABS, kind: 'plain', screen: () => AppTabs, options: REPLACED_AS_POP },
  {
    name: App.UPDATE_PROFILE_PROMPTS_STACK,
    kind: 'plain',
    screen: () => UpdateProfilePromptsScreen,
    options: REPLACED_AS_POP,
  },
  { name: App.CHECKOUT_STACK, kind: 'plain', screen: () => CheckoutStackScreen },
  { name: App.LOCATIONS_STACK, kind: 'plain', screen: () => LocationsStackScreen },
  { name: Modal.TAKE_SELFIE, kind: 'plain', screen: () => TakeSelfieScreen },
  { name: App.DELIVERY_STACK, kind: 'card', screen: () => DeliveryStackScreen },

  { name: App.ACCOUNT_STACK, kind: 'sheet', screen: () => AccountStackScreen },
  { name: App.LEGAL_INFO_STACK, kind: 'sheet', screen: () => LegalInfoStackScreen },
  { name: App.SETTINGS_STACK, kind: 'sheet', screen: () => SettingsStackScreen },
  {
    name: App.DEALS_STACK,
    kind: 'sheet',
    screen: () => DealsStackScreen,
    options: isBrandIn(BRAND_IDS.Mervos) ? SIDEWAYS_OR_FROM_BELOW : undefined,
  },
  { name: App.SUPPORT_INFO_STACK, kind: 'sheet', screen: () => SupportInfoStackScreen },

  { name: Modal.ACCOUNT_THANK_YOU_MODAL, kind: 'sheet', screen: () => AccountThankYouModal },
  { name: Modal.SHARE_LOCATION, kind: 'sheet', screen: () => LocationConfirmation },
  { name: Modal.SELECT_INTENSITY, kind: 'sheet', screen: () => IntensityModal },
  { name: Modal.ADD_GIFT_CARD_NOBIX, kind: 'sheet', screen: () => AddGiftCardModal },
  { name: Modal.USE_GIFT_CARD_MODAL_NOBIX, kind: 'sheet', screen: () => UseGiftCardModal },
  { name: Modal.SELECT_SIZE, kind: 'sheet', screen: () => ProductSizeModal },
  { name: Modal.CANCEL_ORDER, kind: 'sheet', screen: () => CancelOrderModal },
  { name: Modal.CANCEL_ORDER_CONFIRMATION_MODAL, kind: 'sheet', screen: () => CancelOrderConfirmationModal },
  { name: Modal.APPLIED_PROMO_EXPIRED_ALERT, kind: 'sheet', screen: () => PromoCodeExpirationAlert },
  { name: Modal.STORE_IS_CLOSED_ALERT, kind: 'sheet', screen: () => StoreIsClosedAlert },
  { name: Modal.STORE_INFO, kind: 'sheet', screen: () => OrderStoreInfoModal },
  { name: Modal.CHECKOUT_ERROR_MODAL, kind: 'sheet', screen: () => PaymentErrorModal },
  { name: Modal.MORE_OPTIONS_MODAL, kind: 'sheet', screen: () => MoreOptionsModal },
  { name: Modal.CHANGE_AVATAR, kind: 'sheet', screen: () => ChangeAvatarModal },
  { name: Modal.REMOVE_AVATAR, kind: 'sheet', screen: () => RemoveAvatarModal },
  { name: Modal.REMOVE_ACCOUNT, kind: 'sheet', screen: () => DeleteAccountModal },
  { name: Modal.AUTH_MODAL, kind: 'sheet', screen: () => AuthModal },
  { name: Modal.MEMBER_BENEFIT_MODAL, kind: 'sheet', screen: () => MemberBenefitsModal },
  { name: Modal.POINTS_SUMMARY_MODAL, kind: 'sheet', screen: () => TorchingRewardsPointsSummaryModal },
  { name: Modal.PAYMENT_CONFIRMATION_MODAL, kind: 'sheet', screen: () => PaymentConfirmation },
  { name: Modal.EDIT_CREDIT_CARD, kind: 'sheet', screen: () => EditCard },
  { name: Modal.REMOVE_UNAVAILABLE_ITEMS, kind: 'sheet', screen: () => RemoveUnavailableItems },
  { name: Modal.DEALS_ALERT, kind: 'sheet', screen: () => DealsAlertModal },
  { name: Modal.CHANGE_PASSWORD, kind: 'sheet', screen: () => ChangePassword },
  { name: Modal.EMAIL_SENT, kind: 'sheet', screen: () => EmailSent },
  { name: Modal.EDIT_CUSTOMER_INFO, kind: 'sheet', screen: () => EditCustomerInfoModal },
  { name: Modal.REWARDS_ENTER_CLAIM_NUMBER, kind: 'sheet', screen: () => EnterClaimNumberModal },
  { name: Modal.REWARDS_ENTER_RECEIPT_DETAILS, kind: 'sheet', screen: () => EnterReceiptDetailsModal },
  {
    name: Modal.REWARDS_RECEIPT_DETAILS_FLOW_CONFIRMATION_MODAL,
    kind: 'sheet',
    screen: () => ReceiptClaimConfirmationModal,
  },
  { name: Modal.CHECKIN_RESPONSE_MODAL, kind: 'sheet', screen: () => CheckInResponseModal },
  { name: Modal.FAR_AWAY_MODAL, kind: 'sheet', screen: () => FarAwayModal },
  { name: Modal.USER_CHECKIN, kind: 'sheet', screen: () => CheckInModal },
  { name: Modal.SESSION_END_MODAL, kind: 'sheet', screen: () => SessionEndModal },
  { name: Modal.FEE_MODAL, kind: 'sheet', screen: () => FeeModal },
  { name: Modal.ORDERING_DISABLED_MODAL, kind: 'sheet', screen: () => OrderingDisabledModal },
  { name: Modal.USER_CHECKIN_WRAPPER, kind: 'sheet', screen: () => CheckInDrawer },
  { name: Modal.USER_CHECK_IN_INFO, kind: 'sheet', screen: () => CheckInInfo },
  { name: Modal.APP_MENU_SCREEN, kind: 'sheet', screen: () => AppMenuScreen },
  { name: Modal.REDEEM_POINTS_MODAL, kind: 'sheet', screen: () => RedeemPointsModal },
  { name: Modal.REWARDS_PUSH_MODAL, kind: 'sheet', screen: () => RewardsPushModal },
  { name: Modal.DELIVERY_ALERT_MODAL, kind: 'sheet', screen: () => DeliveryAlertModal },
  { name: Modal.CHECKIN_MULTIPLE_ORDERS_MODAL, kind: 'sheet', screen: () => CheckInMultipleOrdersModal },
  { name: Modal.HEADS_UP, kind: 'sheet', screen: () => HeadsUpModal },

  { name: Modal.HOME_ONBOARDING, kind: 'overlay', screen: () => HomeOnboardingScreen },
  { name: Modal.ONBOARDING_COMPLETED, kind: 'overlay', screen: () => OnboadringCompletedModal },

  { name: Modal.EXPERIENCE_INFO_MODAL, kind: 'blur', screen: () => ExperienceInfoModal, options: lasting(500) },
  {
    name: Modal.TORCHING_REWARDS_STATUS_MODAL,
    kind: 'blur',
    screen: () => TorchingRewardsStatusModal,
    options: lasting(1000),
  },
  { name: Modal.COMMUNICATION_MODAL, kind: 'blur', screen: () => CommunicationModal, options: lasting(500) },

  {
    name: Modal.USE_GIFT_CARD_NOBIX,
    kind: 'editPage',
    screen: () => UseGiftCardFullModal,
    title: t('giftCard.useGiftCard'),
  },
  {
    name: Modal.PRODUCT_MODIFY,
    kind: 'editPage',
    screen: () => ProductModifyScreen,
    title: t('navigation.header.modify'),
  },
  { name: Modal.PRODUCT_CHOOSE_ITEM_GROUP, kind: 'chooseItemPage', screen: () => ChooseProductInGroup },
  { name: Modal.PRODUCT_COMBO_REVIEW, kind: 'editPage', screen: () => ProductComboReview },
  { name: Modal.PRODUCT_CUSTOMIZE, kind: 'editPage', screen: () => CustomizeProduct },
  {
    name: Modal.PRODUCT_MODIFY_WITH_TABS,
    kind: 'editPage',
    screen: () => ProductModifierTabs,
    title: t('navigation.header.modify'),
  },
  {
    name: Modal.PRODUCT_CHANGE,
    kind: 'editPage',
    screen: () => ProductChangeScreen,
    title: t('menu.productDetails.selectAnother'),
  },
  { name: Modal.SAUCE_LIST, kind: 'editPage', screen: () => SauceList, title: t('navigation.header.modify') },
  { name: Modal.OFFER_DETAILS, kind: 'editPage', screen: () => OfferDetails, title: t('offers.navigation.header') },
  { name: Modal.MODIFY_LIST, kind: 'editPage', screen: () => ModifyList, title: t('navigation.header.modify') },
  {
    name: Modal.EXTRAS_MODIFIER_MODAL,
    kind: 'editPage',
    screen: () => ExtrasModifierList,
    title: t('navigation.header.modify'),
  },
  {
    name: Modal.MODIFY_MODIFIER_MODAL,
    kind: 'editPage',
    screen: () => ModifyModifierList,
    title: t('navigation.header.modify'),
  },
  {
    name: Modal.PRODUCT_SINGLE_MODIFY,
    kind: 'editPage',
    screen: () => SingleProductDetailsScreen,
    title: t('navigation.header.modify'),
  },
  {
    name: Modal.PRODUCT_COMBO_MODIFY,
    kind: 'editPage',
    screen: () => ComboProductDetailsScreen,
    title: t('navigation.header.modify'),
  },
  {
    name: Modal.ADD_CONDIMENTS,
    kind: 'editPage',
    screen: () => CondimentsModal,
    title: t('navigation.header.chooseCondiments'),
  },
  { name: Modal.LEGAL_MESSAGE, kind: 'editPage', screen: () => LegalMessageModal },
  {
    name: Modal.SHEERID_WEBVIEW,
    kind: 'editPage',
    screen: () => SheerIDWebview,
    title: t('components.teacherBanner.verify'),
  },
  { name: Modal.BAG_CHANGES, kind: 'editPage', screen: () => BagChangesScreen, title: t('bagChanges.navTitle') },
  {
    name: Modal.MY_TEAMS_DETAILS,
    kind: 'editPage',
    screen: () => MyTeamDetailScreen,
    title: t('navigation.header.teams'),
  },
  {
    name: Modal.REWARDS_SCAN_RECEIPT,
    kind: 'editPage',
    screen: () => ScanReceiptScreen,
    title: t('navigation.header.scanReceipt'),
  },
  { name: Modal.REWARD_DETAILS, kind: 'editPage', screen: () => RewardDetailsScreen },
  {
    name: Modal.CHANGE_PICKUP_OPTIONS,
    kind: 'editPage',
    screen: () => ChangePickUpOption,
    title: t('orders.orderDetails.changePickUpOption'),
  },
  {
    name: Modal.CHECKIN_STALL_NUMBER,
    kind: 'editPage',
    screen: () => CheckInStallNumber,
    title: t('checkInDrawer.inRangeOfPickUpStore.title'),
  },

  { name: Modal.FULL_LOADER, kind: 'loader', screen: () => LoaderScreen },
  { name: Modal.GENERAL_FULL_LOADER, kind: 'loader', screen: () => GeneralLoaderScreen },

  { name: Modal.SELECT_AVATAR, kind: 'sheet', screen: () => SelectAvatarContainer },
  { name: Modal.REDEEM_DEAL, kind: 'redeemPage', screen: () => RedeemDealNavigator },
];
