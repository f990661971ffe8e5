import { type ReactNode, useContext } from 'react';
import { Animated, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Overlay } from '../../elements/Overlay';
import { Text } from '../../elements/Text';
import { Touchable } from '../../elements/Touchable';
import { NativeModal } from '../../modals/NativeModal';
import { useSwipeToClose } from '../../modals/useSwipeToClose';
import { useTransformConfigStyle } from '../../theme/themeHooks';
import { defineStyles } from '../../theme/useThemed';
import { OPEN_PICKER_ID } from './PickerTouchable';

const defaultStyles = defineStyles({
  backdrop: { flex: 1, overflow: 'hidden', backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  sheet: { maxHeight: '60%', borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: 'common.white' },
  header: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderColor: 'grey.2' },
  handle: {
    position: 'absolute',
    top: 5,
    left: '50%',
    width: 36,
    height: 4,
    marginLeft: -18,
    borderRadius: 2,
    backgroundColor: 'grey.3',
  },
  title: { flex: 1, userSelect: 'none', font: 'primary.bold', fontSize: 16, textAlign: 'center' },
  action: { minWidth: 88, height: 52, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 },
  cancelText: { font: 'primary.main', fontSize: 16 },
  confirmText: { font: 'primary.bold', fontSize: 16 },
});

interface PickerSheetProps {
  title?: string;
  onCancel: () => void;
  onConfirm?: () => void;
  children: ReactNode;
}

/** The sheet is open as long as it is rendered. */
export function PickerSheet({ title, onCancel, onConfirm, children }: PickerSheetProps) {
  const styles = useTransformConfigStyle(defaultStyles);
  const insets = useContext(SafeAreaInsetsContext);
  const { offset, panHandlers } = useSwipeToClose(onCancel, true);

  return (
    <NativeModal navigationBarTranslucent animationType="fade" aria-label={title} onRequestClose={onCancel}>
      <View id={OPEN_PICKER_ID} style={styles.backdrop} onAccessibilityEscape={onCancel}>
        <Overlay testID="pickerBackdrop" onPress={onCancel} />
        <Animated.View style={[styles.sheet, { paddingBottom: insets?.bottom, transform: [{ translateY: offset }] }]}>
          <View {...panHandlers} testID="pickerHeader" style={styles.header}>
            <View style={styles.handle} />
            <Touchable onPress={onCancel} style={styles.action}>
              <Text style={styles.cancelText}>Cancel</Text>
            </Touchable>
            <Text role="heading" numberOfLines={2} style={styles.title}>
              {title}
            </Text>
            {onConfirm ? (
              <Touchable onPress={onConfirm} style={styles.action}>
                <Text style={styles.confirmText}>Confirm</Text>
              </Touchable>
            ) : (
              <View style={styles.action} />
            )}
          </View>
          {children}
        </Animated.View>
      </View>
    </NativeModal>
  );
}
