/*
 * Shows one catalog reward as a tile with its picture, price line and links. `useCatalogTile`
 * decides whether the member can afford it and what the links do, and the caller supplies the
 * wording of the price through `priceText`.
 */
import type { RewardCertificate } from '@corvane/core';
import { RewardTile } from '@corvane/ui-kit';
import { RewardsRoasterPlaceholder } from '../../../assets/images/pictures';
import { TileLinks } from './TileLinks';
import { type TilePlace, useCatalogTile } from './useCatalogTile';

type Props = TilePlace & {
  certificate: RewardCertificate;
  priceText: (points: number, isAffordable: boolean) => string;
};

export function CatalogTile({ certificate, screen, placement, priceText }: Props) {
  const { title, imageUrl, points } = certificate;
  const { isAffordable, action, openDetails } = useCatalogTile(certificate, { screen, placement });

  // The check is for undefined, so a reward costing 0 points still gets its price text. A reward
  // without a price has an empty subtitle.
  return (
    <RewardTile
      title={title}
      subtitle={points === undefined ? '' : priceText(points, isAffordable)}
      subtitleColor="grey.6"
      lockIconColor="grey.6"
      isRewardAvailable={isAffordable}
      image={imageUrl}
      fallbackImage={RewardsRoasterPlaceholder}
    >
      <TileLinks title={title} action={action} onPressDetails={openDetails} />
    </RewardTile>
  );
}
