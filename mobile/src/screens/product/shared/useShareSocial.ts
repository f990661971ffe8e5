import { ignoreErrors, type RootState } from '@corvane/core';
import { attribution } from '@corvane/platform';
import { useStore } from 'react-redux';
import { BuildConfig } from '../../../config/BuildConfig';
import { t } from '../../../locales/t';
import { select } from '../../../store/select/select';
import { removeSpecialCharacters } from '../../../utils/texts/textCleaners';

const PRODUCTS_PATH = '/products';

const buildWebURL = (categoryPath?: string, productPath?: string) =>
  categoryPath && productPath ? `${BuildConfig.WEB_URL}/menu/${categoryPath}/${productPath}` : BuildConfig.WEB_URL;

const appUrl = (bundleId?: string) =>
  `${bundleId}${BuildConfig.APP_BUNDLE_ID_POSTFIX ?? ''}://?$deeplink_path=${PRODUCTS_PATH}`;

function shareSheetOf(state: RootState, productId: string) {
  const { displayName, categoryIds: [categoryId = ''] = [] } = select.product.byId(productId)(state);
  const { image } = select.product.imageById(productId)(state);
  const category = select.menu.categories(state).find((candidate) => candidate.categoryId === categoryId);
  const productPath = category?.products.find(({ id }) => id === productId)?.nameInUrl;

  const title = t('menu.productDetails.tryThe', { item: removeSpecialCharacters(displayName) });
  const description = t('menu.productDetails.checkoutThis', { item: displayName || productId, brand: t('brandLabel') });
  const properties = {
    title,
    contentDescription: description,
    contentImageUrl: image && `${image}?q=80&w=900`,
    contentMetadata: { productName: title, customMetadata: { category_id: categoryId, item_id: productId } },
  };

  return {
    item: { canonicalId: PRODUCTS_PATH, properties },
    shareOptions: { messageBody: description, emailSubject: title, text: title, messageHeader: title },
    linkProperties: { feature: 'sharing', channel: 'In app sharing', campaign: 'sharing' },
    controlParams: {
      $desktop_url: productPath ? buildWebURL(category?.nameInUrl, productPath) : undefined,
      $ios_url: appUrl(BuildConfig.APP_BUNDLE_ID),
      $android_url: appUrl(BuildConfig.APP_ANDROID_BUNDLE_ID),
    },
  };
}

export function useShareSocial(productId: string) {
  const appStore = useStore<RootState>();
  // Browsers throw an error when the customer closes the share sheet.
  return () => void ignoreErrors(() => attribution.showShareSheet(shareSheetOf(appStore.getState(), productId)));
}
