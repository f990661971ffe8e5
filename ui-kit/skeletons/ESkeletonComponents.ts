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
