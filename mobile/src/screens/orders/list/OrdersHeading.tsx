/*
 * Renders the title above the orders, for the filled and the empty tab alike, so that both look
 * the same within a brand.
 */
import { LayoutHeader } from '@corvane/ui-kit';
import { ZaqPageHeading } from '../../../components/screen/ZaqPageHeading';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';

export function OrdersHeading({ testID, showDivider }: { testID: string; showDivider: boolean }) {
  if (!isBrandIn(BRAND_IDS.ZAQ)) {
    return (
      <LayoutHeader testID={testID} showDivider={showDivider}>
        {t('orders.title')}
      </LayoutHeader>
    );
  }

  // ZAQ's heading has a text of its own and no divider, so `showDivider` has no effect here.
  return <ZaqPageHeading testID={testID}>{t('orders.navTitle')}</ZaqPageHeading>;
}
