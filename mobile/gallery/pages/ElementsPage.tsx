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
import { LONG_TEXT, Page, SAMPLE_PICTURE, Sample } from '../Sample';

const ICONS = ['home', 'bag', 'check', 'close', 'search', 'right-arrow', 'expand_more', 'edit', 'phone'] as const;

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
        <Image uri={SAMPLE_PICTURE} style={thumbnail} />
        <Image uri="data:image/gif;base64,broken" source={{ uri: SAMPLE_PICTURE }} style={thumbnail} />
        <Image uri="" style={thumbnail} />
        <Image style={thumbnail} />
      </Sample>
      <Sample title="Divider">
        <Divider autoWidth />
        <Divider vertical color="primary.main" style={{ height: 24 }} />
      </Sample>
      <Sample title="BoxShadowContainer, PromotionBadge, FlagBadge">
        <BoxShadowContainer style={{ gap: 12, paddingTop: 40 }}>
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
        <View style={{ width: 200, height: 260 }}>
          <Loader isActive />
        </View>
        <View style={{ width: 64, height: 64 }}>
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
