import { BaseToast, os, type ToastConfig, type ToastConfigParams, ToastHost } from '@corvane/platform';
import { useContext } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { ComponentThemeEntry } from '../theme/ThemeObject';
import { useComponent } from '../theme/themeHooks';
import { StyledToast, type ToastColors } from './StyledToast';
import { type CustomToastProps, DEFAULT_VISIBILITY_MS, hideToast } from './showToast';
import { ToastBody } from './ToastBody';
import { DEFAULT_TAB_BAR_HEIGHT, DEFAULT_TOAST_MARGIN_BOTTOM, HEADER_HEIGHT, TOAST_FADE_MS } from './toastConstants';
import { EToastPosition, EToastTypes } from './toastEnums';

export enum EConfiguredToastComponents {
  ConfiguredToast = 'ConfiguredToast',
}

/** The defaults of all toasts. The component takes no props: set them in the theme, as its `baseProps`. */
export interface ConfiguredToastProps {
  toastVisibilityTime?: number;
  toastTheme?: ToastColors;
  tabBarHeight?: number;
  toastMarginBottom?: number;
}

// The toast library's own animation can stutter on Android. `ToastBody` fades the toasts instead.
const IN_PLACE = {
  enter: { type: 'timing', duration: 0 },
  // Keep the toast in place until it has faded out.
  exit: { type: 'timing', duration: 0, delay: TOAST_FADE_MS },
} as const;

/** A toast may cover what the customer wants to press. */
function uncover(event: GestureResponderEvent) {
  // In browsers, the click that follows a touch would press the control behind the hidden toast.
  event.preventDefault();
  hideToast();
}

function createToastConfig(theme?: ToastColors): ToastConfig {
  const rendererOf = (type: EToastTypes) =>
    function renderTypedToast({ text1, isVisible }: ToastConfigParams<unknown>) {
      return (
        <ToastBody isVisible={isVisible}>
          <StyledToast
            text={text1}
            type={type}
            theme={theme}
            onStartShouldSetResponder={() => true}
            onResponderRelease={uncover}
          />
        </ToastBody>
      );
    };

  return {
    [EToastTypes.SUCCESS]: rendererOf(EToastTypes.SUCCESS),
    [EToastTypes.ERROR]: rendererOf(EToastTypes.ERROR),
    [EToastTypes.INFO]: rendererOf(EToastTypes.INFO),
    [EToastTypes.CUSTOM]: ({ props, isVisible }: ToastConfigParams<CustomToastProps>) => (
      <ToastBody isVisible={isVisible}>
        {props.customRenderComponent ? props.customRenderComponent() : <BaseToast {...props.baseToastProps} />}
      </ToastBody>
    ),
  };
}

/** Mount this once, after everything that toasts should cover. */
export function ConfiguredToast() {
  const { baseProps } = useComponent<ComponentThemeEntry<ConfiguredToastProps>>(
    EConfiguredToastComponents.ConfiguredToast,
  );
  const {
    toastVisibilityTime = DEFAULT_VISIBILITY_MS,
    toastTheme,
    tabBarHeight = DEFAULT_TAB_BAR_HEIGHT,
    toastMarginBottom = DEFAULT_TOAST_MARGIN_BOTTOM,
  } = baseProps ?? {};
  const insets = useContext(SafeAreaInsetsContext);

  return (
    <View style={[styles.safeArea, { top: insets?.top, bottom: insets?.bottom }]}>
      <ToastHost
        config={createToastConfig(toastTheme)}
        visibilityTime={toastVisibilityTime}
        animationConfig={IN_PLACE}
        position={os === 'android' ? EToastPosition.BOTTOM : EToastPosition.TOP}
        topOffset={HEADER_HEIGHT}
        bottomOffset={tabBarHeight + toastMarginBottom}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  safeArea: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0, pointerEvents: 'box-none' },
});
