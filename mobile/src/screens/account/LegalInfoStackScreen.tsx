import { consentService, PreferenceTab } from '@corvane/platform';
import { KETCH_CONSENT_FLAG } from '../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { LinkPage, webLink } from '../../components/account/LinkList';
import { BuildConfig } from '../../config/BuildConfig';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { t } from '../../locales/t';
import { OneScreenStack } from '../../navigation/OneScreenStack';

const openCookiePreferences = () =>
  consentService.showPreferences({
    tab: PreferenceTab.ConsentsTab,
    showOverviewTab: true,
    showConsentsTab: true,
    showSubscriptionsTab: false,
    showRightsTab: false,
  });

function LegalInfoScreen() {
  const asksForConsent = useOptimizelyDecision(KETCH_CONSENT_FLAG);
  const doNotSell = isBrandIn(BRAND_IDS.Nobix) ? 'legalInfo.doNotSellMyInfo' : 'legalInfo.doNotSellInfo';

  const links = [
    webLink('legalInfo.privacyPolicy', BuildConfig.PRIVACY_POLICY_TERMS),
    webLink('legalInfo.termsOfUse', BuildConfig.TERMS_OF_USE),
    webLink('legalInfo.accessibility', BuildConfig.ACCESSIBILITY),
    webLink(doNotSell, BuildConfig.DO_NOT_SELL_MY_INFO),
    webLink('legalInfo.caTransparencyInSupplyChainAct', BuildConfig.CA_TRANSPARENCY_IN_SUPPLY_CHAIN),
    { name: t('legalInfo.cookiePreferences'), onPress: openCookiePreferences, isShown: asksForConsent },
  ];

  return <LinkPage links={isBrandIn(BRAND_IDS.Vedevoz) ? [] : links} />;
}

export const LegalInfoStackScreen = () => (
  <OneScreenStack
    route="LEGAL_INFO"
    screen={LegalInfoScreen}
    title={t('legalInfo.title')}
    titleTestID="legalInfoTitle"
  />
);
