/*
 * Shows the support page as a list of two links, the FAQ web page and the feedback form, inside a
 * stack with a single screen.
 */
import { openFeedback } from '../../../analytics/startFeedback';
import { LinkPage, webLink } from '../../../components/account/LinkList';
import { BuildConfig } from '../../../config/BuildConfig';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { OneScreenStack } from '../../../navigation/OneScreenStack';

/**
 * A function, so that `t` looks up the texts when the page renders and not when this module loads.
 */
const supportLinks = () => [
  webLink('supportInfo.faq', BuildConfig.FAQ),
  { name: t('supportInfo.feedback'), onPress: () => void openFeedback() },
];

/**
 * Another brand that reaches this route gets the page with an empty list.
 */
const SupportInfoScreen = () => <LinkPage links={isBrandIn(BRAND_IDS.Nobix) ? supportLinks() : []} />;

/** Only Nobix has this page. */
export const SupportInfoStackScreen = () => (
  <OneScreenStack
    route="SUPPORT_INFO"
    screen={SupportInfoScreen}
    title={t('supportInfo.navTitle')}
    titleTestID="SupportInfoTitle"
  />
);
