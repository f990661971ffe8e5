import { fieldAt } from '@corvane/core';
import { isBrowser, os } from '@corvane/platform';
import { getAccessibilityLabel, HeaderButtonLeft, useColor } from '@corvane/ui-kit';
import { CardStyleInterpolators, type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { Easing } from 'react-native';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { createBlurModalOptions, createModalOptions } from '../../config/navigation/modalOptions';
import { t } from '../../locales/t';
import { AccessibleHeaderTitle } from '../headers/AccessibleHeaderTitle';
import { BrandLogo } from '../headers/BrandLogo';
import { useCorvaneModifyHeader } from '../headers/useCorvaneModifyHeader';
import { useCorvaneRedeemHeader } from '../headers/useCorvaneRedeemHeader';

/** Determines a page's header, background and animation. */
export type RouteKind =
  'plain' | 'card' | 'sheet' | 'overlay' | 'blur' | 'editPage' | 'chooseItemPage' | 'loader' | 'redeemPage';

/** Faster than React Navigation's default, so that customers wait less. */
const SLIDE = { animation: 'timing', config: { duration: 240, easing: Easing.out(Easing.poly(4)) } } as const;

const NO_ANIMATION = { animation: 'timing', config: { duration: 0 } } as const;

export const ROOT_STACK_OPTIONS: StackNavigationOptions = {
  presentation: 'modal',
  // Without this option, pages would open without an animation in browsers.
  animation: 'default',
  ...TransitionPresets.ModalSlideFromBottomIOS,
  // In browsers, the closing animation would delay the render of the page behind.
  transitionSpec: { open: SLIDE, close: isBrowser ? NO_ANIMATION : SLIDE },
  // In browsers, this prevents all navigators in the tabs from rendering again when the customer returns.
  ...(isBrowser && { detachPreviousScreen: false }),
  // By default, the header would show the route's name.
  title: '',
};

/** For a page that comes in from the side on iPhones, and from the bottom on Android. */
export const SLIDE_LIKE_THE_PLATFORM: StackNavigationOptions = {
  cardStyleInterpolator:
    os === 'ios' ? CardStyleInterpolators.forHorizontalIOS : CardStyleInterpolators.forBottomSheetAndroid,
};

/** `duration` is in milliseconds. */
export function withDuration(duration: number): StackNavigationOptions {
  const timing = { animation: 'timing', config: { duration, easing: Easing.ease } } as const;
  return { transitionSpec: { open: timing, close: timing } };
}

const NO_HEADER = { headerShown: false };
const TRANSPARENT_MODAL = { presentation: 'transparentModal', ...NO_HEADER } as const;

const redeemHeaderLeft: StackNavigationOptions['headerLeft'] = ({ canGoBack, onPress, tintColor }) =>
  canGoBack ? (
    <HeaderButtonLeft closeButton={!isBrandIn(BRAND_IDS.Nobix)} onPress={onPress} iconColor={tintColor} />
  ) : (
    <BrandLogo fill={tintColor} {...getAccessibilityLabel('', 'Brand Logo')} />
  );

export function useRouteKindOptions(): (kind: RouteKind, params?: object) => StackNavigationOptions {
  const slideUp = createModalOptions(useColor('common.black') ?? '#000000');
  const editHeader = useCorvaneModifyHeader();
  const redeemHeader = useCorvaneRedeemHeader();

  const chooseItemTitle: StackNavigationOptions['headerTitle'] = ({ tintColor, children }) => (
    <AccessibleHeaderTitle
      tintColor={tintColor}
      headerTitleStyle={editHeader.headerTitleStyle}
      {...getAccessibilityLabel('', `screenTitle - ${t('navigation.header.reviewYourCombo')}`)}
    >
      {children}
    </AccessibleHeaderTitle>
  );

  function redeemPage(params?: object): StackNavigationOptions {
    const isAutosuggest = fieldAt(params, 'isAutosuggest');
    const title = isAutosuggest ? t('autoSuggest.selectProducts') : t('navigation.header.redeemDeal');
    return isAutosuggest || fieldAt(params, 'isNobixReward')
      ? { ...editHeader, title, headerLeft: redeemHeaderLeft }
      : { ...redeemHeader, title };
  }

  const byKind: Record<Exclude<RouteKind, 'redeemPage'>, StackNavigationOptions> = {
    plain: NO_HEADER,
    card: { presentation: 'card', ...NO_HEADER },
    sheet: { ...TRANSPARENT_MODAL, ...slideUp, transitionSpec: { open: SLIDE, close: SLIDE } },
    // A swipe would close the onboarding without saving that the app has shown it, so it could open again.
    overlay: { ...TRANSPARENT_MODAL, cardStyle: { backgroundColor: 'transparent' }, gestureEnabled: false },
    blur: { ...TRANSPARENT_MODAL, ...createBlurModalOptions() },
    editPage: editHeader,
    chooseItemPage: { ...editHeader, headerTitle: chooseItemTitle },
    // In browsers, an animation would slow down the loading itself.
    loader: { ...NO_HEADER, gestureEnabled: false, ...(isBrowser && { animation: 'none' }) },
  };

  return (kind, params) => (kind === 'redeemPage' ? redeemPage(params) : byKind[kind]);
}
