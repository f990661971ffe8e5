import { HomeMainBannerCTA } from '@corvane/core';
import { CarouselCard } from '../../src/components/marketing/CarouselCard';
import { MainBanner } from '../../src/components/marketing/MainBanner';
import { OrderButton } from '../../src/components/orderButton/OrderButton';
import { useAppSelector } from '../../src/store/hooks';
import { select } from '../../src/store/select/select';
import { AppProviders } from '../AppProviders';
import { foodPictureUrl } from '../foodPictureUrl';
import { LONG_TEXT, Page, SAMPLE_PICTURE, Sample } from '../Sample';

const EDGE_TO_EDGE = { marginHorizontal: -20 };
const UNDER_A_BAR = { ...EDGE_TO_EDGE, height: 110, justifyContent: 'flex-end', backgroundColor: '#E5E7EB' } as const;
const doNothing = () => undefined;

export function MarketingPage() {
  const banner = useAppSelector(select.homeMainBanner.getHomeMainBanner);
  const withLogo = {
    ...banner,
    bannerLogo: { uri: foodPictureUrl('🏆', 'icon') },
    bannerCTAType: HomeMainBannerCTA.SECONDARY,
  };

  return (
    <AppProviders>
      <Page>
        <Sample title="OrderButton" style={UNDER_A_BAR}>
          <OrderButton accessibilityLabel="Home" />
        </Sample>
        <Sample title="OrderButton on a restaurant's details" style={UNDER_A_BAR}>
          <OrderButton accessibilityLabel="Location Details" isFromLocationDetailsScreen navigateToMenu={doNothing} />
        </Sample>
        <Sample title="CarouselCard" style={{ marginBottom: 25 }}>
          <CarouselCard
            backgroundImage={SAMPLE_PICTURE}
            icon={foodPictureUrl('🎁', 'icon')}
            title="Join the club"
            description={LONG_TEXT}
            buttonText="Learn more"
            onButtonPress={doNothing}
          />
        </Sample>
        <Sample title="MainBanner: as the back end sends it, and with a logo" style={EDGE_TO_EDGE}>
          <MainBanner data={banner} />
          <MainBanner data={withLogo} />
        </Sample>
      </Page>
    </AppProviders>
  );
}
