import { isBrowser, os } from '@corvane/platform';
import { type ReactNode, useContext } from 'react';
import { Animated, Keyboard, ScrollView, View, type ViewProps } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Divider } from '../elements/Divider';
import { KeyboardAvoidingView } from '../elements/KeyboardAvoidingView';
import { Overlay } from '../elements/Overlay';
import { LARGEST_SCALE_IN_SHEETS, LargestTextScale } from '../elements/Text';
import type { AnyStyle, StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';
import { useMoveToastsToTop } from '../toasts/showToast';
import { Subheader3 } from '../typography/variants';
import { CloseControl } from './CloseControl';
import { useDialog } from './useDialog';
import { useSwipeToClose } from './useSwipeToClose';
import { INITIAL_WINDOW_HEIGHT } from './windowHeight';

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
  /** Called when the customer wants to close the sheet, which stays open until you stop rendering it. */
  onRequestClose?: () => void;
  /** If false, a press above the sheet does nothing. */
  closesOnBackdrop?: boolean;
  /** Shows a handle. Only the handle can be dragged, not the rest of the sheet. */
  showDrawer?: boolean;
  drawerTestId?: string;
  /** Shows the close button and `headerTitle`. True by default. */
  showCloseIcon?: boolean;
  closeTestId?: string;
  closeIconSize?: number;
  /** Without a `headerTitle`, the sheet needs another heading or an `aria-label` for screen readers. */
  headerTitle?: string;
  headerTitleTestId?: string;
  modalTestId?: string;
  /** Moves the sheet up by this fraction of the window's height. */
  modalHeightMultiplier?: number | null;
  /** For buttons, which stay in sight if `children` must scroll. */
  footer?: ReactNode;
  contentStyle?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

/** Keeps the sheet at the bottom. React Native also computes the padding for the keyboard from this height. */
const FILLS_WINDOW = { flex: 1, minHeight: 0 } as const;
/** Lets a list in the sheet shrink, for example above the keyboard. */
const SHRINKS = { flexShrink: 1 } as const;

const ENDS_AT_FOOTER = { paddingBottom: 0 };

// An iPhone's number keyboard has no key for closing it.
function dismissKeyboardOnIos() {
  if (os === 'ios' && !isBrowser) Keyboard.dismiss();
  // With true, a sheet without a handle couldn't be dragged.
  return false;
}

/**
 * The kit's bottom sheet. It doesn't dim the page behind it: use the navigation option `cardOverlayEnabled`, or a
 * `backgroundColor` in `style`, which fills the window.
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
    footer,
    contentStyle,
    style,
    children,
    ...rest
  } = props;
  const insets = useContext(SafeAreaInsetsContext);
  useMoveToastsToTop();
  const dialogProps = useDialog(onRequestClose);
  const { offset, panHandlers } = useSwipeToClose(onRequestClose, showDrawer);
  const translateY = modalHeightMultiplier ? -INITIAL_WINDOW_HEIGHT * modalHeightMultiplier : offset;

  return (
    <Animated.View
      testID={modalTestId}
      {...dialogProps}
      {...rest}
      style={[styles.container, style, { transform: [{ translateY }] }]}
    >
      {/* Without the bottom inset, because the keyboard covers the home indicator. */}
      <KeyboardAvoidingView keyboardVerticalOffset={-(insets?.bottom ?? 0)} style={FILLS_WINDOW}>
        {/* Keeps the close button of a tall sheet below the status bar. */}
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
            <LargestTextScale value={LARGEST_SCALE_IN_SHEETS}>
              <ScrollView
                alwaysBounceVertical={false}
                keyboardShouldPersistTaps="handled"
                showsVerticalScrollIndicator={false}
                contentContainerStyle={[styles.content, contentStyle, footer ? ENDS_AT_FOOTER : undefined]}
              >
                {children}
              </ScrollView>
              {footer ? <View style={styles.content}>{footer}</View> : null}
            </LargestTextScale>
            <View style={{ height: insets?.bottom }} />
          </View>
        </View>
      </KeyboardAvoidingView>
    </Animated.View>
  );
}
