import { BRAND_IDS, type FeatureList } from '../../config/brandIds';

const { Mervos, Nobix, ZAQ } = BRAND_IDS;

/**
 * Keys, or whole sections, that the code asks for but only these brands' customers can see. The longest path counts.
 * Every other key that the code names must have a text for every brand.
 */
export const ONLY_REACHED_BY: Record<string, FeatureList> = {
  // Deals with in-store codes, catering, the hand-off to a delivery partner
  catering: [Mervos],
  'dealDetails.loaderTitle': [Mervos],
  'dealDetails.reactivateTitle': [Mervos],
  'dealDetails.timerBannerTitle': [Mervos],
  'deals.navTitle': [Mervos],
  storeDelivery: [Mervos],

  // The points programme, receipt claims, teams, wings and the tap list
  enterClaimNumberModal: [ZAQ],
  enterReceiptDetailsModal: [ZAQ],
  'menu.productDetails.bogoLabels': [ZAQ],
  'menu.productDetails.extra': [ZAQ],
  'menu.productDetails.onSide': [ZAQ],
  myTeams: [ZAQ],
  'navigation.header.scanReceipt': [ZAQ],
  'navigation.header.teams': [ZAQ],
  receiptDetailsFlowErrorModal: [ZAQ],
  receiptDetailsFlowInProgressModal: [ZAQ],
  receiptDetailsFlowSuccessModal: [ZAQ],
  'rewards.genericCustomerError': [ZAQ],
  'rewards.refundPendingMessage': [ZAQ],
  rewardsCheckin: [ZAQ],
  scanReceiptModal: [ZAQ],
  'storeLocation.locationDetails.localTapList': [ZAQ],
  torchingRewards: [ZAQ],

  // Check-in at a stall, ingredient intensities, condiments, saved gift cards, avatars
  'account.giftCardAlreadySaved': [Nobix],
  'account.giftCardIsNotActive': [Nobix],
  'account.giftCardZeroBalance': [Nobix],
  'account.saveCommonError': [Nobix],
  'bag.add': [Nobix],
  'bag.easy': [Nobix],
  'bag.extra': [Nobix],
  'bag.no': [Nobix],
  'bag.regular': [Nobix],
  checkInDrawer: [Nobix],
  'checkout.form.fulfillment': [Nobix],
  'checkout.payWithGiftCardModal.giftCardAlreadyBeenSaved': [Nobix],
  'checkout.payWithGiftCardModal.giftCardAlreadyBeenSavedToAnotherAccount': [Nobix],
  'checkout.payWithGiftCardModal.gitCardZeroBalance': [Nobix],
  'checkout.payWithGiftCardModal.insufficientGiftCardBalance': [Nobix],
  'checkout.reloadGiftCard': [Nobix],
  'components.teacherBanner': [Nobix],
  'giftCard.useGiftCard': [Nobix],
  joinBanner: [Nobix],
  'locations.deliveryAvailable': [Nobix],
  'locations.deliveryFeesMayApply': [Nobix],
  'locations.expandingSoon': [Nobix],
  'locations.headUp': [Nobix],
  'locations.justA': [Nobix],
  'menu.productDetails.itemsLimit': [Nobix],
  'navigation.badge.moreThen9': [Nobix],
  'navigation.header.chooseCondiments': [Nobix],
  'orders.checkin': [Nobix],
  'orders.orderDetails.changePickUpOption': [Nobix],
  'paymentMethods.giftCardEditError': [Nobix],
  'paymentMethods.giftCardRemoved': [Nobix],
  'paymentMethods.giftCardRemoveError': [Nobix],
  'profile.avatar.uploadedAvatarMessage': [Nobix],
  'profile.gallery': [Nobix],
  'rewards.addedToBag': [Nobix],
  'rewards.settingsAlert': [Nobix],
  'rewards.updatedInBag': [Nobix],
  supportInfo: [Nobix],
  'toast.changesApplied': [Nobix],
  'toast.deliveryAddressConfirmed': [Nobix],
  'toast.editGiftCard': [Nobix],
  'toast.giftCardAdded': [Nobix],
  'toast.nameCardAdded': [Nobix],

  // The header's time line with its banner, the choice of no tip
  'navigation.or': [ZAQ],
  'navigation.selectDifferentStore': [ZAQ],
  'navigation.subheader': [ZAQ],
  'tip.noTip': [ZAQ],

  // The experiment with the header's title, the banner for a store without times, a linked reward's details
  'navigation.header.closed': [Mervos, ZAQ],
  'navigation.header.deliveryRich': [Mervos, ZAQ],
  'navigation.header.pickupRich': [Mervos, ZAQ],
  'navigation.header.rewardDetails': [Mervos, ZAQ],
  'navigation.timeSlotsBannedMissingPhone': [Mervos, ZAQ],

  // Checkout's review, error pages and delivery choices
  'bag.free': [Nobix],
  'bag.offersDiscounts': [ZAQ],
  'bag.proceedToCheckoutNewDeal': [ZAQ],
  'bag.promoCodeAppliedTitle': [ZAQ],
  'bag.promoCodeBetterOfferMessage': [ZAQ],
  'checkout.changeAddress': [Nobix],
  'checkout.deliveryAddress': [Nobix],
  'checkout.deliveryLocation': [ZAQ],
  'checkout.deliveryOptions': [Nobix],
  'checkout.genericErrorEnd': [ZAQ],
  'checkout.genericErrorOr': [ZAQ],
  'checkout.genericErrorStart': [ZAQ],
  'checkout.genericErrorStartMissingPhone': [ZAQ],
  'components.submitErrorModal.gotItCTA': [Nobix],
  'navigation.header.reloadGiftCard': [Nobix],
  'orders.orderDetails.dealApplied': [Mervos],
  'storesList.StoreCloseBannerText': [Mervos],

  // An offer's badge, the order button and the tabs of its options, the condiment row
  'dealDetails.badges': [Mervos],
  'home.addMoreItems': [Mervos, Nobix],
  'home.orderNow': [Mervos, Nobix],
  'home.startAnOrder': [Mervos, Nobix],
  'locations.switchToDelivery': [Nobix],
  'locations.switchToPickup': [Nobix],
  'menu.productDetails.calories': [Nobix],
  'menu.productDetails.condimentsLimit': [Nobix],

  // Gift cards at checkout
  'checkout.payWithGiftCardModal': [ZAQ, Nobix],

  // The bag's suggestion of a deal
  autoSuggest: [Mervos, Nobix],

  // The choice between ways of picking up
  'checkout.pickupOptions': [Mervos, Nobix],

  // Named by code that no screen shows
  'promotionBanner.signUpNow': [],
  'toast.marketingPreferences.sms': [],
};
