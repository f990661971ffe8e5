import {
  AuthCTA,
  BackgroundImageHeader,
  Banner,
  DetailsHeader,
  HeaderButtonLeft,
  HeaderButtonRight,
  HeaderOne,
  HeaderStyledTitle,
  HeaderTitle,
  LayoutHeader,
  Tabs,
} from '@corvane/ui-kit';
import { useState } from 'react';
import { View } from 'react-native';
import { theme } from '../../src/theme/navigationTheme';
import { LONG_TEXT, Page, SAMPLE_PICTURE, Sample } from '../Sample';

const bar = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 } as const;

const TABS = [
  { name: 'pickup', text: 'Pickup', icon: 'pickup' as const },
  { name: 'delivery', text: 'Delivery', icon: 'car' as const },
  { name: 'Dine in', icon: 'beer' as const },
];

export function HeadersPage() {
  const [activeTab, setActiveTab] = useState('pickup');

  return (
    <Page>
      <Sample title="HeaderButtonLeft, HeaderTitle, HeaderButtonRight, HeaderStyledTitle">
        <View style={bar}>
          <HeaderButtonLeft />
          <HeaderTitle borderColor="grey.4" borderRadius={16} style={{ flexShrink: 1 }}>
            {LONG_TEXT}
          </HeaderTitle>
          <HeaderButtonRight iconName="kebab" iconColor="primary.main" />
        </View>
        <View style={bar}>
          <HeaderButtonLeft closeButton />
          <HeaderStyledTitle title="Sign Out" />
        </View>
      </Sample>
      <Sample title="LayoutHeader, DetailsHeader, AuthCTA">
        <LayoutHeader rightView={<HeaderStyledTitle title="Edit" />}>Your bag</LayoutHeader>
        <DetailsHeader hasBookmark>About</DetailsHeader>
        <DetailsHeader>{LONG_TEXT}</DetailsHeader>
        <AuthCTA title="Already have an account?" buttonText="Sign in" />
      </Sample>
      <Sample title="BackgroundImageHeader" style={{ height: 100 }}>
        <BackgroundImageHeader imageUri={SAMPLE_PICTURE} style={{ justifyContent: 'center', padding: 20 }}>
          <HeaderOne color="common.white">Rewards</HeaderOne>
        </BackgroundImageHeader>
      </Sample>
      <Sample title="Tabs" style={{ backgroundColor: theme.light.colors.tab }}>
        <Tabs tabs={TABS.slice(0, 2)} activeTab={activeTab} onTabPress={setActiveTab} />
        <Tabs tabs={TABS} activeTab={activeTab} onTabPress={setActiveTab} />
      </Sample>
      <Sample title="Banner">
        <Banner text="This store is closed" backgroundColor="common.black" textColor="common.white" />
        <Banner
          text={LONG_TEXT}
          height="auto"
          backgroundColor="grey.1"
          textColor="common.black"
          style={{ padding: 12 }}
        />
      </Sample>
    </Page>
  );
}
