import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BlurOverlay } from '../elements/BlurOverlay';
import { LARGEST_SCALE_IN_SHEETS, LargestTextScale } from '../elements/Text';
import type { StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';
import { CloseControl } from './CloseControl';
import { useDialog } from './useDialog';
import { INITIAL_WINDOW_HEIGHT } from './windowHeight';

export enum EBlurModalComponents {
  BlurModal = 'BlurModal',
}

const defaultStyles = defineStyles({
  rootContainer: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  container: { width: '100%', paddingVertical: 24, paddingHorizontal: 14, backgroundColor: 'common.white' },
  closeIconWrap: { alignSelf: 'flex-end' },
  closeIcon: { color: 'common.black' },
});

export interface BlurModalProps {
  onRequestClose?: () => void;
  closeTestId?: string;
  renderBackground?: () => ReactNode;
  /** The card doesn't scroll. Wrap long content in a scroll view. */
  renderContent?: () => ReactNode;
  renderButtons?: () => ReactNode;
  /** Such as 0.8 for 80% of the window's initial height. */
  maxHeightFactor?: number;
  styles?: StylesOf<typeof defaultStyles>;
}

/** A card in the middle of the screen. Presses outside the card don't close it. */
export function BlurModal(ownProps: BlurModalProps) {
  const [props, styles] = useThemed(EBlurModalComponents.BlurModal, ownProps, defaultStyles);
  const { onRequestClose, closeTestId, renderBackground, renderContent, renderButtons, maxHeightFactor = 0.8 } = props;
  const dialogProps = useDialog(onRequestClose);

  return (
    <View {...dialogProps} style={StyleSheet.absoluteFill}>
      <BlurOverlay>
        <View style={styles.rootContainer}>
          <View style={[styles.container, { maxHeight: INITIAL_WINDOW_HEIGHT * maxHeightFactor }]}>
            {renderBackground?.()}
            <CloseControl
              testID={closeTestId}
              onPress={onRequestClose}
              style={styles.closeIconWrap}
              iconStyle={styles.closeIcon}
            />
            <LargestTextScale value={LARGEST_SCALE_IN_SHEETS}>
              {renderContent?.()}
              {renderButtons?.()}
            </LargestTextScale>
          </View>
        </View>
      </BlurOverlay>
    </View>
  );
}
