/** The keys under which a theme can set the styles of the skeletons, the placeholders for content that loads. */
export enum ESkeletonComponents {
  TextSkeleton = 'TextSkeleton',
  ProductItemSecondarySkeleton = 'ProductItemSecondarySkeleton',
  MainBannerSkeleton = 'MainBannerSkeleton',
  ExploreMoreCardSkeleton = 'ExploreMoreCardSkeleton',
  BrazeBannerSkeleton = 'BrazeBannerSkeleton',
  BagFooterSkeleton = 'BagFooterSkeleton',
  ItemSkeleton = 'ItemSkeleton',
  ProductItemSkeleton = 'ProductItemSkeleton',
  PromoCarouselModuleSkeleton = 'PromoCarouselModuleSkeleton',
  SubtotalSkeletonPlaceholder = 'SubtotalSkeletonPlaceholder',
}
