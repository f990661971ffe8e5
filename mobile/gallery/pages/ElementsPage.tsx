import {
  BlurOverlay,
  BoxShadowContainer,
  Divider,
  FlagBadge,
  GradientWrapper,
  Icon,
  Image,
  Loader,
  Paragraph,
  PromotionBadge,
  SearchBar,
  TooltipComponent,
} from '@corvane/ui-kit';
import { useState } from 'react';
import { View } from 'react-native';
import { LONG_TEXT, Page, PICTURE, Sample } from '../Sample';

const ICONS = ['home', 'bag', 'check', 'close', 'search', 'right-arrow', 'expand_more', 'edit', 'phone'];

// One orange pixel.

const still = (k: unknown) => ({ a: 0, k });
const ease = { i: { x: 1, y: 1 }, o: { x: 0, y: 0 } };
const dot = [
  { ty: 'el', s: still([60, 60]), p: still([50, 50]) },
  { ty: 'fl', c: still([1, 0.55, 0]), o: still(100) },
];
const fading = {
  o: {
    a: 1,
    k: [
      { t: 0, s: [100], ...ease },
      { t: 30, s: [20] },
    ],
  },
};
const PULSE = {
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: 30,
  w: 100,
  h: 100,
  assets: [],
  layers: [{ ty: 4, ip: 0, op: 30, ks: fading, shapes: dot }],
};

const thumbnail = { width: 64, height: 64, backgroundColor: '#EEEEEE' };

export function ElementsPage() {
  const [address, setAddress] = useState('');
  const [isFocused, setIsFocused] = useState(false);

  return (
    <Page>
      <Sample title="Icon" row>
        {ICONS.map((name) => (
          <Icon key={name} name={name} color="primary.main" />
        ))}
      </Sample>
      <Sample title="Image: remote, broken with a source, missing, empty" row>
        <Image uri={PICTURE} style={thumbnail} />
        <Image uri="data:image/gif;base64,broken" source={{ uri: PICTURE }} style={thumbnail} />
        <Image uri="" style={thumbnail} />
        <Image style={thumbnail} />
      </Sample>
      <Sample title="Divider">
        <Divider autoWidth />
        <Divider vertical color="primary.main" style={{ height: 24 }} />
      </Sample>
      <Sample title="BoxShadowContainer, PromotionBadge, FlagBadge">
        <BoxShadowContainer style={{ gap: 12, minHeight: 130, justifyContent: 'space-between' }}>
          <PromotionBadge text="New" isPromo />
          <FlagBadge text="Happy Hour" color="common.black" />
          <FlagBadge text={LONG_TEXT} type="triangle" color="error.main" />
        </BoxShadowContainer>
      </Sample>
      <Sample title="GradientWrapper">
        <GradientWrapper
          colors={['primary.main', 'common.white']}
          locations={[0, 1]}
          useAngle
          angle={90}
          style={{ position: 'relative', height: 40 }}
        />
      </Sample>
      <Sample title="TooltipComponent" row>
        <TooltipComponent text="We use your birthday to send you a treat." linkText="Learn more" />
      </Sample>
      <Sample title="SearchBar">
        <SearchBar
          inputValue={address}
          onChangeText={setAddress}
          placeholder="Delivery address"
          focusedPlaceholder="Street, city or zip code"
          focused={isFocused}
          handleOnFocus={() => setIsFocused(true)}
          handleOnBlur={() => setIsFocused(false)}
        />
      </Sample>
      <Sample title="Loader, SpinnerLoader" row>
        <View style={{ width: 200, height: 130 }}>
          <Loader isActive spinnerAnimation={PULSE} />
        </View>
        <View style={{ width: 32, height: 32 }}>
          <Loader isActive variant="SpinnerLoader" />
        </View>
      </Sample>
      <Sample title="BlurOverlay">
        <Paragraph>{LONG_TEXT}</Paragraph>
        <BlurOverlay />
      </Sample>
    </Page>
  );
}
