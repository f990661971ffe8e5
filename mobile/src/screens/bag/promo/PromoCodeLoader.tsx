/*
 * Covers the bag while a promo code is being applied or removed. The bag stays rendered underneath
 * and is hidden from screen readers for that time. If the wait gets long, the cover goes away
 * although the request is still running.
 */
import { LoadingOverlay, LoopingAnimation, Subheader2 } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZaqSpinnerAnimation } from '../../../assets/animations/spinners';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { useIsLongWait } from '../../../hooks/app/useIsLongWait';
import { usePromoCode } from '../../../hooks/bag/usePromoCode';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';

/**
 * ZAQ has its own spinner with a plain loading text. The other brands share an overlay that says
 * whether the code is being applied or removed.
 */
function Waiting({ isRemoving }: { isRemoving: boolean }) {
  if (!isBrandIn(BRAND_IDS.ZAQ)) {
    const subtitle = isRemoving ? t('bag.promoCodeBeingRemoved') : t('bag.promoCodeBeingApplied');
    return <LoadingOverlay isActive title={t('common.pleaseWait')} subtitle={subtitle} />;
  }
  return (
    <View style={styles.spinnerBox}>
      <LoopingAnimation source={ZaqSpinnerAnimation} style={styles.spinner} />
      <Subheader2 role="alert" transform="capitalize" testID={`${t('common.loading')}-promoCodeLoader`}>
        {t('common.loading')}
      </Subheader2>
    </View>
  );
}

export function PromoCodeLoader({ children }: { children: ReactNode }) {
  const { isApplyingPromo, isRemovingPromo } = usePromoCode();
  const isWaiting = isApplyingPromo || isRemovingPromo;
  const isLongWait = useIsLongWait(isWaiting);
  // Once useIsLongWait reports a long wait, this turns false, so the customer gets the bag back
  // and isn't stuck behind the cover.
  const isActive = isWaiting && !isLongWait;

  // Keep the bag mounted, because it would otherwise lose its state, such as the scroll position.
  return (
    <>
      <View aria-hidden={isActive} style={styles.bag}>
        {children}
      </View>
      {isActive ? (
        <View style={[StyleSheet.absoluteFill, styles.cover]}>
          <Waiting isRemoving={isRemovingPromo} />
        </View>
      ) : null}
    </>
  );
}

/**
 * The cover has an opaque background and fills the parent, so nothing of the bag shows through.
 */
const styles = StyleSheet.create({
  bag: { flex: 1, minHeight: 0 },
  cover: { justifyContent: 'center', backgroundColor: palette.common.white },
  spinnerBox: { alignItems: 'center', gap: 20, marginBottom: 40 },
  spinner: { width: 130, height: 130 },
});
