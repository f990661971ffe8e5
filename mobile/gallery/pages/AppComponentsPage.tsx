import { EOrderOption, getFirebaseConfig } from '@corvane/core';
import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { AddFavorite } from '../../src/components/favorites/AddFavorite';
import { PromotionBanner } from '../../src/components/marketing/PromotionBanner';
import { PickupDate } from '../../src/components/pickupDate/PickupDate';
import { GroupSelectorList } from '../../src/components/productPage/GroupSelectorList';
import { OutsidePressHandler, OutsidePressProvider } from '../../src/components/screen/OutsidePress';
import { BRAND_IDS } from '../../src/config/brandIds';
import { Flag } from '../../src/config/Flag';
import { MiddleTabBarIcon } from '../../src/navigation/tabs/TabBarIcon';
import { LocationSearchField } from '../../src/screens/locations/search/LocationSearchField';
import { ImageWithBackground } from '../../src/screens/product/shared/ImageWithBackground';
import { useAppDispatch } from '../../src/store/hooks';
import { descriptions } from '../../src/theme/sheets/descriptions';
import { Page, SAMPLE_PICTURE, Sample } from '../Sample';

const SIZES = ['Small', 'Medium', 'Large'].map((name) => ({ id: name, size: name, sizeGroupName: name }));
const WING_TYPES = ['Mixed', 'All flats', 'All drums'].map((name) => ({ modifierProductId: name, displayName: name }));
const SUGGESTIONS = [
  { place_id: 'madison', structured_formatting: { main_text: '77 W Madison St', secondary_text: 'Chicago' } },
];
const SHAPE = { position: 'absolute', bottom: 0, width: 200, height: 50, backgroundColor: '#E5E7EB' } as const;
const TAB = { width: 78, height: 56, alignItems: 'center' } as const;
const DAY_MS = 24 * 60 * 60_000;

function SearchSample({ tab }: { tab: EOrderOption }) {
  const [text, setText] = useState('');
  const [submitted, setSubmitted] = useState('nothing');
  return (
    <Sample title={`LocationSearchField, ${tab}; submitted: ${submitted}`}>
      <LocationSearchField
        text={text}
        setText={setText}
        activeTab={tab}
        searchList={SUGGESTIONS}
        placeholder="Find a restaurant"
        focusedPlaceholder="City, state or ZIP code"
        onSubmit={(address, placeId) => setSubmitted(`${address} (${placeId})`)}
      />
    </Sample>
  );
}

function OutsidePressSample() {
  const [count, setCount] = useState(0);
  return (
    <Sample title={`OutsidePressHandler; presses outside: ${count}`}>
      <OutsidePressProvider>
        <OutsidePressHandler onOutsidePress={() => setCount(count + 1)}>
          <Text>Inside</Text>
        </OutsidePressHandler>
        <Text>Outside</Text>
      </OutsidePressProvider>
    </Sample>
  );
}

/** Small components that belong to the app, and not to `ui-kit`. */
export function AppComponentsPage() {
  const [size, setSize] = useState('Medium');
  const [wingType, setWingType] = useState('Mixed');
  const [isFavorite, setIsFavorite] = useState(false);
  const [now] = useState(Date.now);
  const [day, setDay] = useState(new Date(now));

  // The remote configuration determines whether the date field opens.
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(getFirebaseConfig()), [dispatch]);

  return (
    <Page>
      <SearchSample tab={EOrderOption.PICKUP} />
      <SearchSample tab={EOrderOption.DELIVERY} />
      <Sample title="GroupSelectorList">
        <GroupSelectorList
          label="Size"
          productGroup={SIZES}
          selectedGroup={size}
          onPress={setSize}
          buttonLabel="BOGO"
          labelBackgroundColor="common.black"
          labelTextColor="common.white"
        />
        <GroupSelectorList
          label="Wing type"
          wingTypeGroup={WING_TYPES}
          selectedGroup={wingType}
          onWingTypePress={({ modifierProductId }) => setWingType(modifierProductId)}
          getSubText={({ displayName }) => (displayName === 'Mixed' ? undefined : '+$2.00')}
        />
      </Sample>
      <Sample title="PickupDate">
        <PickupDate
          label="Day"
          isRequired
          value={day.toISOString()}
          timezone="America/Chicago"
          dateFormat="dddd M/DD"
          maximumDate={new Date(now + 7 * DAY_MS)}
          onDateSelect={setDay}
          style={{ text: descriptions.regularDescription }}
        />
        <PickupDate label="Closed" placeholder="Choose a day" dateFormat="MM/DD" isDisabled />
      </Sample>
      <Sample title="AddFavorite, and a PromotionBanner whose link toggles it">
        <AddFavorite isActive={isFavorite} onPress={() => setIsFavorite(!isFavorite)} />
        {/* Only this brand has the link's text. */}
        <Flag brands={BRAND_IDS.Mervos}>
          <PromotionBanner
            primaryText="Members eat free on their birthday, and get a deal each week."
            onClick={() => setIsFavorite(!isFavorite)}
          />
        </Flag>
      </Sample>
      <Sample title="ImageWithBackground">
        <ImageWithBackground uri={SAMPLE_PICTURE} style={{ width: 90, height: 90 }} backgroundStyle={SHAPE} />
      </Sample>
      <OutsidePressSample />
      <Sample row title="MiddleTabBarIcon, focused and not">
        {[true, false].map((focused) => (
          <View key={String(focused)} style={TAB}>
            <MiddleTabBarIcon focused={focused} icon="bag" size={20} />
          </View>
        ))}
      </Sample>
    </Page>
  );
}
