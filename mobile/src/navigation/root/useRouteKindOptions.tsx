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

export type RouteKind =
  'plain' | 'card' | 'sheet' | 'overlay' | 'blur' | 'editPage' | 'chooseItemPage' | 'loader' | 'redeemPage';

/** The preset's spring takes half a second, for most of which the new screen cannot be used. */
const SLIDE = { animation: 'timing', config: { duration: 240, easing: Easing.out(Easing.poly(4)) } } as const;

const NO_ANIMATION = { animation: 'timing', config: { duration: 0 } } as const;

export const ROOT_STACK_OPTIONS: StackNavigationOptions = {
  presentation: 'modal',
  // A browser has no transitions unless it is told so.
  animation: 'default',
  ...TransitionPresets.ModalSlideFromBottomIOS,
  // A browser would draw each frame of a page that leaves in the time that the page behind needs for what was chosen.
  transitionSpec: { open: SLIDE, close: isBrowser ? NO_ANIMATION : SLIDE },
  // A browser detaches with `display: none`, after which every navigator in the tabs measures and renders itself again.
  ...(isBrowser && { detachPreviousScreen: false }),
  // Without one, a header would show the route's name.
  title: '',
};

export const SLIDE_LIKE_THE_PLATFORM: StackNavigationOptions = {
  cardStyleInterpolator:
    os === 'ios' ? CardStyleInterpolators.forHorizontalIOS : CardStyleInterpolators.forBottomSheetAndroid,
};

/** Opening and closing both take this many milliseconds. */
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

/** Gives the options of each kind of root route. */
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
    // Swiped away, the onboarding would count as not seen.
    overlay: { ...TRANSPARENT_MODAL, cardStyle: { backgroundColor: 'transparent' }, gestureEnabled: false },
    blur: { ...TRANSPARENT_MODAL, ...createBlurModalOptions() },
    editPage: editHeader,
    chooseItemPage: { ...editHeader, headerTitle: chooseItemTitle },
    // A browser draws each frame of a slide in the time that the awaited answer needs.
    loader: { ...NO_HEADER, gestureEnabled: false, ...(isBrowser && { animation: 'none' }) },
  };

  return (kind, params) => (kind === 'redeemPage' ? redeemPage(params) : byKind[kind]);
}
