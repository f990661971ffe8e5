/*
 * Gives product pages their common frame: a scrolling body, a fixed footer, and the legal texts
 * after the content. The sodium warning and the calories statement follow the children inside the
 * scroll view, so they move with the page, while the footer and the back-to-top button stay in
 * place. `onBackToTop` switches on the whole back-to-top feature, including the extra padding that
 * it needs.
 */
import { CaloriesLegal, Icon, ToTopButton, useBackToTop } from '@corvane/ui-kit';
import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Screen } from '../../../../components/screen/Screen';
import { scrollPaddingForButtons } from '../../../../components/screen/scrollPaddingForButtons';
import { BuildConfig } from '../../../../config/BuildConfig';
import { SCROLL_EVENT_THROTTLE } from '../../../../config/constants/layout';
import { t } from '../../../../locales/t';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { palette } from '../../../../theme/colors/palette';
import { SodiumWarning, SodiumWarningIconNobix } from './sodium';

type Props = {
  children: ReactNode;
  /**
   * May be null, as on a product page where nothing can be ordered or chosen.
   */
  footer: ReactNode;
  showsSodiumWarning: boolean;
  /** Don't set this on pages with `ProductTitleNobix`, which contains the icon. */
  hasSodiumIcon?: boolean;
  /** Adds a disclaimer about calories at the bottom of the page. */
  showsDisclaimer?: boolean;
  /** Without this function, the page has no back-to-top button. */
  onBackToTop?: () => void;
};

/**
 * The scroll distance that `useBackToTop` works with to decide whether the button is due.
 */
const BACK_TO_TOP_OFFSET = 140;
/** Includes the space below the button. */
const TO_TOP_BUTTON_HEIGHT = 62;

export function NobixPageFrame(props: Props) {
  const { children, footer, showsSodiumWarning, hasSodiumIcon, showsDisclaimer, onBackToTop } = props;
  const statement = useAppSelector(select.menu.caloriesLegal);
  const disclaimer = useAppSelector(select.store.pdpCaloriesDisclaimerRichText);
  const scroller = useRef<ScrollView>(null);
  const { isShowToTopButton, onScroll } = useBackToTop({ maxScrollOffset: BACK_TO_TOP_OFFSET });

  // The callback runs before the scroll starts, so the caller can log the press. It doesn't need
  // to scroll by itself.
  function backToTop() {
    onBackToTop?.();
    scroller.current?.scrollTo({ y: 0, animated: true });
  }

  // The disclaimer needs a `nodeType`. Repeating that field after the spread shows TypeScript that
  // it is set, which a check on the object alone wouldn't do. The calories text draws a divider
  // only if no sodium warning stands above it.
  return (
    <Screen footer={footer} style={styles.page}>
      <ScrollView
        ref={scroller}
        onScroll={onScroll}
        scrollEventThrottle={SCROLL_EVENT_THROTTLE}
        showsVerticalScrollIndicator={false}
        style={onBackToTop && scrollPaddingForButtons(TO_TOP_BUTTON_HEIGHT)}
        contentContainerStyle={onBackToTop && styles.clearOfToTop}
      >
        <View style={styles.content}>
          {hasSodiumIcon && showsSodiumWarning ? (
            <View style={styles.sodiumIcon}>
              <SodiumWarningIconNobix />
            </View>
          ) : null}
          {children}
        </View>
        {showsSodiumWarning ? <SodiumWarning /> : null}
        <CaloriesLegal
          data={statement}
          caloriesDisclaimerData={
            showsDisclaimer && disclaimer.nodeType ? { ...disclaimer, nodeType: disclaimer.nodeType } : undefined
          }
          withDivider={!showsSodiumWarning}
          baseUrl={BuildConfig.WEB_URL}
        />
      </ScrollView>
      {onBackToTop && isShowToTopButton ? (
        <ToTopButton accessibilityLabel={t('orders.backToTop')} onPress={backToTop} containerStyle={styles.toTop}>
          <Icon name="expand_more" size={11} color="common.white" style={styles.arrowUp} />
        </ToTopButton>
      ) : null}
    </Screen>
  );
}

/**
 * `clearOfToTop` lets the last lines scroll up from behind the floating button. The icon points
 * down by itself, so `arrowUp` turns it round.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: palette.common.white },
  content: { paddingHorizontal: 20, paddingBottom: 20 },
  sodiumIcon: { marginTop: 20 },
  toTop: { bottom: 12 },
  clearOfToTop: { paddingBottom: 50 },
  arrowUp: { transform: [{ rotate: '180deg' }] },
});
