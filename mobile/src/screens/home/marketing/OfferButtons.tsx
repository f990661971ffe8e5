import { ELoginOptions } from '@corvane/core';
import { GradientWrapper, OverridableButton, Paragraph, PrimaryButton, SecondaryButton } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logCTAViewDetailsModalEvent } from '../../../analytics/events/modals';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { MEDIUM_BUTTON_HEIGHT } from '../../../config/constants/layout';
import { useAuthorization } from '../../../hooks/account/useAuthorization';
import { t } from '../../../locales/t';
import { useNavigationHandlerFromAPIData } from '../../../navigation/links/useNavigationHandlerFromAPIData';
import { brandedCommonStyle } from '../../../theme/brandedCommonStyle';
import { PORTRAIT_WIDTH, wideDeviceWidth } from '../../../theme/constants';
import { centred } from '../../../theme/textStyle';
import type { MarketingTile } from '../../../utils/marketing/MarketingTile';
import { useTileAction } from './useTileAction';

/** The scrolling text fades out over this height above the buttons. */
const FADE_HEIGHT = 30;

function StickyArea({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return <GradientWrapper style={[styles.area, { paddingBottom: bottom || 20 }]}>{children}</GradientWrapper>;
}

export function OfferButtons({ offer }: { offer: MarketingTile }) {
  const { primaryCTAText, secondaryCTAText, secondaryCTAAction } = offer;
  const navigation = useNavigation();
  const runPrimary = useTileAction(offer, ERouteNames.OFFER_DETAILS);
  const runSecondary = useNavigationHandlerFromAPIData(ERouteNames.OFFER_DETAILS, secondaryCTAAction);
  const isPair = !!secondaryCTAText && !!secondaryCTAAction;

  function press(run: () => void, text?: string) {
    if (navigation.canGoBack()) navigation.goBack();
    run();
    logCTAViewDetailsModalEvent(text);
  }

  return (
    <StickyArea>
      <View style={styles.row}>
        {isPair ? (
          <SecondaryButton
            testID="offer-details-CTA-secondary"
            text={secondaryCTAText}
            onPress={() => press(runSecondary, secondaryCTAText)}
            style={[styles.button, styles.left]}
            textStyle={styles.buttonText}
          />
        ) : null}
        <PrimaryButton
          testID="offer-details-CTA-primary"
          text={primaryCTAText}
          onPress={() => press(runPrimary, primaryCTAText)}
          style={[styles.button, isPair && styles.right]}
          textStyle={styles.buttonText}
        />
      </View>
    </StickyArea>
  );
}

/** Guests see these buttons instead of `OfferButtons`, because only members can redeem a featured deal. */
export function GuestOfferButtons() {
  const { getAuth } = useAuthorization();

  return (
    <StickyArea>
      <PrimaryButton
        testID="signup"
        text={t('common.signup')}
        onPress={() => void getAuth({ loginOption: ELoginOptions.SIGNUP, originalRoute: ERouteNames.ORDER_DETAILS })}
      />
      <View style={styles.signInLine}>
        <Paragraph>{t('authCTA.alreadyHaveAccount')}</Paragraph>
        <OverridableButton
          variant={byBrand<'PrimaryLink' | 'UnderlinedButton'>(
            { [BRAND_IDS.Nobix]: 'PrimaryLink' },
            'UnderlinedButton',
          )}
          testID="Sign In"
          text={t('common.signin')}
          hitSlop={10}
          onPress={() => void getAuth({ loginOption: ELoginOptions.SIGNIN, originalRoute: ERouteNames.BAG_LIST })}
          style={styles.signIn}
          textStyle={brandedCommonStyle.signInText}
        />
      </View>
    </StickyArea>
  );
}

const styles = StyleSheet.create({
  area: { position: 'relative', marginTop: -FADE_HEIGHT, paddingTop: FADE_HEIGHT, paddingHorizontal: 16 },
  row: { flexDirection: 'row', gap: 1 },
  button: {
    flex: 1,
    height: MEDIUM_BUTTON_HEIGHT,
    paddingHorizontal: 8,
    borderRadius: byBrand({ [BRAND_IDS.Nobix]: 24 }, 0),
  },
  left: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
  right: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
  buttonText: { ...centred, fontSize: PORTRAIT_WIDTH < wideDeviceWidth ? 16 : 18 },
  signInLine: { flexDirection: 'row', justifyContent: 'center', alignItems: 'baseline', gap: 5, marginTop: 16 },
  signIn: { height: 'auto' },
});
