import { isBrowser, os } from '@corvane/platform';
import { useContext } from 'react';
import { Animated, Keyboard, View, type ViewProps } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Divider } from '../elements/Divider';
import { KeyboardAvoidingView } from '../elements/KeyboardAvoidingView';
import { Overlay } from '../elements/Overlay';
import type { AnyStyle, StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';
import { useKeepToastsOff } from '../toasts/showToast';
import { Subheader3 } from '../typography/variants';
import { CloseControl } from './CloseControl';
import { useDialog } from './useDialog';
import { useSwipeToClose } from './useSwipeToClose';
import { WINDOW_HEIGHT } from './windowHeight';

export enum EModalComponents {
  Modal = 'Modal',
}

const defaultStyles = defineStyles({
  container: {},
  modal: {},
  topBlock: { userSelect: 'none' },
  divider: {},
  header: {},
  headerWithDrawer: {},
  headerContent: {},
  icon: {},
  headerWithTitle: {},
  content: {},
});

export interface ModalProps extends ViewProps {
  /** Called by the backdrop, the close control, a swipe down, the back button and Escape. */
  onRequestClose?: () => void;
  /** False makes a tap beside the sheet do nothing. */
  closesOnBackdrop?: boolean;
  /** Draws a handle, which is then the only part that drags the sheet. */
  showDrawer?: boolean;
  drawerTestId?: string;
  /** Without the close control there is no `headerTitle` either. */
  showCloseIcon?: boolean;
  closeTestId?: string;
  closeIconSize?: number;
  headerTitle?: string;
  headerTitleTestId?: string;
  modalTestId?: string;
  /** Lifts the sheet by this share of the window's height, and holds it there during a drag. */
  modalHeightMultiplier?: number | null;
  contentStyle?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

const FILLS_WINDOW = { flex: 1, minHeight: 0 } as const;
/** A list in the sheet gives way when there is too little room above the keyboard. */
const SHRINKS = { flexShrink: 1 } as const;

// iOS has no key that puts the keyboard away. The touch is not claimed: that would stop the sheet's lists there.
function dismissKeyboardOnIos() {
  if (os === 'ios' && !isBrowser) Keyboard.dismiss();
  return false;
}

/**
 * A bottom sheet, whose content stays clear of the home bar. It is open for as long as it is rendered; the screen that
 * holds it dims what lies beneath. Give it a heading or an `aria-label`: a browser moves the focus there, so that a screen
 * reader says what has opened.
 */
export function Modal(ownProps: ModalProps) {
  const [props, styles] = useThemed(EModalComponents.Modal, ownProps, defaultStyles);
  const {
    onRequestClose,
    closesOnBackdrop = true,
    showDrawer,
    drawerTestId,
    showCloseIcon = true,
    closeTestId,
    closeIconSize,
    headerTitle,
    headerTitleTestId,
    modalTestId,
    modalHeightMultiplier,
    contentStyle,
    style,
    children,
    ...rest
  } = props;
  const insets = useContext(SafeAreaInsetsContext);
  useKeepToastsOff();
  const dialogProps = useDialog(onRequestClose);
  const { offset, panHandlers } = useSwipeToClose(onRequestClose);
  const translateY = modalHeightMultiplier ? -WINDOW_HEIGHT * modalHeightMultiplier : offset;

  return (
    <Animated.View
      testID={modalTestId}
      {...dialogProps}
      {...rest}
      style={[styles.container, style, { transform: [{ translateY }] }]}
    >
      {/*
       * It fills the window, whose height stays, and its padding comes from the keyboard's height alone. Around the sheet
       * it would measure a height that its own padding changes. The keyboard covers the room that the home bar needs.
       */}
      <KeyboardAvoidingView keyboardVerticalOffset={-(insets?.bottom ?? 0)} style={FILLS_WINDOW}>
        {/* However high the sheet, its close control stays below the status bar. */}
        <Overlay onPress={closesOnBackdrop ? onRequestClose : undefined} style={{ minHeight: insets?.top }} />
        <View onStartShouldSetResponder={dismissKeyboardOnIos} style={SHRINKS}>
          <View {...(showDrawer ? undefined : panHandlers)} style={[styles.modal, SHRINKS]}>
            {showDrawer && (
              <View {...panHandlers} testID={drawerTestId} style={styles.topBlock}>
                <Divider style={styles.divider} />
              </View>
            )}
            <View style={[styles.header, showDrawer && styles.headerWithDrawer]}>
              {showCloseIcon && (
                <View style={styles.headerContent}>
                  <CloseControl
                    testID={closeTestId}
                    onPress={onRequestClose}
                    iconSize={closeIconSize}
                    iconStyle={styles.icon}
                  />
                  {headerTitle ? (
                    <View style={styles.headerWithTitle}>
                      <Subheader3 role="heading" testID={headerTitleTestId}>
                        {headerTitle}
                      </Subheader3>
                    </View>
                  ) : null}
                </View>
              )}
            </View>
            <View style={[styles.content, contentStyle, SHRINKS, { marginBottom: insets?.bottom }]}>{children}</View>
          </View>
        </View>
      </KeyboardAvoidingView>
    </Animated.View>
  );
}
