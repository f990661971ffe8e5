import { sharePicture } from '@corvane/platform';
import { Divider, EToastTypes, Icon, SecondaryLink, showToast } from '@corvane/ui-kit';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../locales/t';

const DOUBLE_PRESS_MS = 1000;

/** Set `collapsable={false}` on the receipt's view. Otherwise, Android may remove the view, and sharing fails. */
export function DownloadReceiptSection({ viewShotRef }: { viewShotRef: RefObject<View | null> }) {
  const title = t('orders.orderDetails.downloadReceipt');

  function download() {
    if (!viewShotRef.current) return;
    sharePicture(viewShotRef.current, { fileName: 'reciept', title }).catch(() =>
      showToast(t('common.genericError'), EToastTypes.INFO),
    );
  }

  return (
    <View style={styles.section}>
      <Divider color="grey.4" />
      <SecondaryLink
        text={title}
        testID="download receipt"
        hitSlop={10}
        throttleMS={DOUBLE_PRESS_MS}
        onPress={download}
        style={styles.link}
        textStyle={styles.text}
      >
        <Icon name="share" size={16} color="common.black" testID="share icon" />
      </SecondaryLink>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 24, paddingHorizontal: 20 },
  link: { alignSelf: 'flex-start', flexDirection: 'row-reverse', gap: 8 },
  text: { fontSize: 16 },
});
