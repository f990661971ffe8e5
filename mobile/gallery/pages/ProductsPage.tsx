import {
  ActiveBadge,
  Badge,
  Icon,
  ParagraphHint,
  ProductCard,
  ProductItem,
  SodiumWarningIcon,
  StrikethroughPrice,
  Touchable,
} from '@corvane/ui-kit';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { UnderlinedButton } from '../../src/theme/shared/appButtons';
import { foodPictureUrl } from '../foodPictureUrl';
import { LONG_TEXT, Page, Sample } from '../Sample';

export function ProductsPage() {
  const [opened, setOpened] = useState(0);
  const [added, setAdded] = useState(0);
  const [isFavorite, setIsFavorite] = useState(false);
  const tile = { style: styles.tile, onPress: () => setOpened(opened + 1) };
  const addLink = <UnderlinedButton text="Add to bag" onPress={() => setAdded(added + 1)} />;

  return (
    <Page>
      <Sample
        title={`ProductItem: plain, long, locked, disabled, empty (opened ${opened}, added ${added})`}
        row
        style={styles.grid}
      >
        <ProductItem
          {...tile}
          displayName="Classic burger"
          image={foodPictureUrl('🍔')}
          description="$6.49 • 540 Cal"
          footerContent={addLink}
          upperContent={
            <Touchable aria-label="Favorite" onPress={() => setIsFavorite(!isFavorite)} style={styles.heart}>
              <Icon name={isFavorite ? 'favorite-active' : 'favorite'} />
            </Touchable>
          }
        />
        <ProductItem
          {...tile}
          displayName={LONG_TEXT}
          image={foodPictureUrl('🥪')}
          subtitleContent={<SodiumWarningIcon />}
          description={<StrikethroughPrice newPrice="$7.99" oldPrice="9.99" />}
          footerContent={addLink}
        />
        <ProductItem
          {...tile}
          displayName="Fries"
          image={foodPictureUrl('🍟')}
          description="450 points"
          showLockedTitle
          showFooter={false}
        />
        <ProductItem
          {...tile}
          displayName="Shake"
          image={foodPictureUrl('🥤')}
          disabled
          cardStyle={styles.dimmed}
          footerContent={<ParagraphHint>Unavailable</ParagraphHint>}
        />
        <ProductItem {...tile} displayName="No picture" image="" showFooter={false} />
      </Sample>
      <Sample title="ProductCard: with a footer, long">
        <ProductCard displayName="Free taco" image={foodPictureUrl('🌮')} titleColor="error.main" footer={addLink}>
          <ParagraphHint>With any order of $10 or more</ParagraphHint>
        </ProductCard>
        <ProductCard displayName={LONG_TEXT} image={foodPictureUrl('🥪')} />
      </Sample>
      <Sample title="Badge, ActiveBadge" row>
        <Badge badgeText="New" />
        <Badge badgeText="Limited time" badgeBackgroundColor="#0B6E4F" />
        <ActiveBadge badgeTitle="3" badgeTextColor="#FFFFFF" badgeColor="common.black" />
        <ActiveBadge badgeTitle="128" badgeTextColor="#FFFFFF" badgeColor="common.black" />
        <ActiveBadge showIndicator style={styles.dot} />
      </Sample>
      <Sample title="StrikethroughPrice: whole, old price alone, long">
        <StrikethroughPrice newPrice="$2.50" oldPrice="4.99" calories="540 Cal" />
        <StrikethroughPrice oldPrice="24.80" />
        <StrikethroughPrice newPrice="$2.50" oldPrice="4.99" calories="540 Cal" caloriesWarnText={LONG_TEXT} />
      </Sample>
    </Page>
  );
}

const styles = StyleSheet.create({
  grid: { alignItems: 'stretch' },
  tile: { width: '48%' },
  heart: { position: 'absolute', top: 0, right: 0, padding: 10, zIndex: 1 },
  dimmed: { opacity: 0.5 },
  dot: { width: 12, height: 12 },
});
