import {
  BagFooterSkeleton,
  BrazeBannerSkeleton,
  ExploreMoreCardSkeleton,
  ItemSkeleton,
  MainBannerSkeleton,
  ProductItemSecondarySkeleton,
  ProductItemSkeleton,
  PromoCarouselModuleSkeleton,
  StoreListItemSkeleton,
  SubtotalSkeletonPlaceholder,
  TextSkeleton,
} from '@corvane/ui-kit';
import { Page, Sample } from '../Sample';

const fullWidth = { marginHorizontal: -20 };

export function SkeletonsPage() {
  return (
    <Page>
      <Sample title="TextSkeleton, SubtotalSkeletonPlaceholder">
        <TextSkeleton rowsValue={3} rowStyle={{ height: 12, marginBottom: 6 }} />
        <SubtotalSkeletonPlaceholder />
      </Sample>
      <Sample title="ProductItemSkeleton, ProductItemSecondarySkeleton" row style={{ gap: 0, marginRight: -20 }}>
        <ProductItemSkeleton />
        <ProductItemSecondarySkeleton withFooterButtons />
      </Sample>
      <Sample
        title="ItemSkeleton, StoreListItemSkeleton, BagFooterSkeleton, PromoCarouselModuleSkeleton"
        style={fullWidth}
      >
        <ItemSkeleton />
        <StoreListItemSkeleton />
        <BagFooterSkeleton />
        <PromoCarouselModuleSkeleton cardHeight={120} />
      </Sample>
      <Sample title="ExploreMoreCardSkeleton">
        <ExploreMoreCardSkeleton />
      </Sample>
      <Sample title="MainBannerSkeleton, BrazeBannerSkeleton" style={fullWidth}>
        <MainBannerSkeleton />
        <BrazeBannerSkeleton />
      </Sample>
    </Page>
  );
}
