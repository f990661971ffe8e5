import { isProductACondiment } from '@corvane/core';
import { SecondaryButton } from '@corvane/ui-kit';
import { useState } from 'react';
import { AccountBanner } from '../../src/components/account/AccountBanner';
import { BagItemCaloriesRow } from '../../src/components/bagLine/BagItemCaloriesRow';
import { BagItemSizeRow } from '../../src/components/bagLine/BagItemSizeRow';
import { Condiment } from '../../src/components/condiments/Condiment';
import { AddFavoriteItem } from '../../src/components/favorites/AddFavoriteItem';
import { EmptyFavoriteLocations } from '../../src/components/favorites/EmptyFavoriteLocations';
import { HeatMeter, HeatMeterRow } from '../../src/components/heat/HeatMeter';
import { MaxQuantityReachedToast } from '../../src/components/notices/MaxQuantityReachedToast';
import { showBagError, showBagNotificationTooltip } from '../../src/components/notices/notices';
import { BRAND_IDS } from '../../src/config/brandIds';
import { Flag } from '../../src/config/Flag';
import { SectionHeaderExtended } from '../../src/screens/modifiers/list/SectionHeaderExtended';
import { useAppSelector } from '../../src/store/hooks';
import { select } from '../../src/store/select/select';
import { AppProviders } from '../AppProviders';
import { foodPictureUrl } from '../foodPictureUrl';
import { Page, Sample } from '../Sample';

const NOTICE = { name: 'Brisket sandwich', image: foodPictureUrl('🥪'), price: 8.5, discount: 4.5, itemSize: 'Large' };
const EMPTY = { title: 'No favorites yet', description: 'Save what you love, and order it again in two taps.' };
const doNothing = () => undefined;

function Hearts() {
  const [isAdded, setIsAdded] = useState(false);
  const [showAnimation, setShowAnimation] = useState(false);

  function toggle() {
    setIsAdded(!isAdded);
    setShowAnimation(!isAdded);
  }

  return (
    <Sample title="AddFavoriteItem: one that toggles, and one that lacks required choices">
      <AddFavoriteItem isAddedToFavorites={isAdded} onPress={toggle} {...{ showAnimation, setShowAnimation }} />
      <AddFavoriteItem lessThanMinModifierGroup />
    </Sample>
  );
}

function LinePieces() {
  const products = Object.values(useAppSelector(select.menu.products));
  const sized = products.find(({ relatedProducts, hasChildItems }) => relatedProducts?.length && !hasChildItems);
  const condiment = products.find(isProductACondiment);
  const [count, setCount] = useState(0);
  const counter = {
    condimentsCount: count,
    addedCondimentsCount: count,
    incrementCondiment: () => setCount(count + 1),
    decrementCondiment: () => setCount(count - 1),
  };

  return (
    <Sample title="BagItemSizeRow, BagItemCaloriesRow, Condiment">
      <BagItemSizeRow productId={sized?.id ?? ''} />
      <BagItemCaloriesRow calories={{ min: 100, max: 250 }} />
      <Flag brands={BRAND_IDS.Nobix}>
        <Condiment {...counter} id={condiment?.id ?? ''} displayName={condiment?.displayName} nutrition={15} />
        <Condiment {...counter} id="sold-out" displayName="Honey Mustard" />
      </Flag>
    </Sample>
  );
}

/** Components that the menu, the product pages, the bag and the account share. */
export const OrderingPiecesPage = () => (
  <AppProviders>
    <Page>
      <Hearts />
      <Sample title="Notices" row>
        <SecondaryButton text="Added" onPress={() => showBagNotificationTooltip(NOTICE)} />
        <SecondaryButton text="Refused" onPress={() => showBagError('Maximum quantity reached for this product')} />
        <MaxQuantityReachedToast message="Redemption time-out" backgroundColor="black" iconType="warning" />
      </Sample>
      <LinePieces />
      <Sample title="SectionHeaderExtended, HeatMeterRow, HeatMeter">
        <SectionHeaderExtended headerText="Mild" subheaderText="(4)" />
        {['Mild', 'Medium', 'Hot', 'Wild'].map((name, index) => (
          <HeatMeterRow key={name} heatIndex={index + 1} heatIndexName={name} />
        ))}
        <HeatMeter heatIndex={6} size={20} />
      </Sample>
      <Sample title="AccountBanner, EmptyFavoriteLocations" style={{ marginHorizontal: -20 }}>
        <AccountBanner bannerText="Access all your favorite menu items, so you can order them any time." />
        <EmptyFavoriteLocations {...EMPTY} isCard addFavoriteText="Add a Menu Item" onPressAddFavorite={doNothing} />
        <EmptyFavoriteLocations {...EMPTY} addFavoriteText="Add a Location" onPressAddFavorite={doNothing} />
      </Sample>
    </Page>
  </AppProviders>
);
