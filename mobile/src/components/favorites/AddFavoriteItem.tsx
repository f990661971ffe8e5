import { AnimationPlayer, Announcement, TooltipComponent, Touchable } from '@corvane/ui-kit';
import { useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { FavoriteIconAnimation } from '../../assets/animations/favoriteIcon';
import {
  FavoritedDefaultContainer,
  FavoriteEmptyContainer,
  FavoriteIconForTooltip,
} from '../../assets/images/FavoriteIcon/hearts';
import { t } from '../../locales/t';
import { joinParts } from '../../utils/texts/joinParts';
import { OutsidePressHandler } from '../screen/OutsidePress';

export type AddFavoriteItemProps = {
  name?: string;
  isAddedToFavorites?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** True if required choices are missing. The customer can't save the product as a favorite yet. */
  lessThanMinModifierGroup?: boolean;
  /** If true, plays the animation once, and then calls `setShowAnimation(false)`. */
  showAnimation?: boolean;
  setShowAnimation?: (isShown: boolean) => void;
};

const HEART = { width: 25, height: 22 };
const HIT_SLOP = 11;

function HeartThatExplains({ name, style }: Pick<AddFavoriteItemProps, 'name' | 'style'>) {
  const [isOpen, setIsOpen] = useState(false);
  const { width } = useWindowDimensions();

  return (
    <OutsidePressHandler disabled={!isOpen} onOutsidePress={() => setIsOpen(false)} style={style}>
      <Touchable
        testID="unFavoritedIcon with tooltip"
        aria-label={joinParts([t('favorite.addToFavorite'), name], ', ')}
        aria-expanded={isOpen}
        hitSlop={HIT_SLOP}
        onPress={() => setIsOpen(true)}
        onBlur={() => setIsOpen(false)}
        style={styles.target}
      >
        <FavoriteIconForTooltip />
      </Touchable>
      {isOpen ? (
        <View style={[styles.tooltip, { width: width * 0.82 - HEART.width }]}>
          <Announcement text={t('common.favoriteItemToolTip')} />
          <TooltipComponent text={t('common.favoriteItemToolTip')} styles={TOOLTIP_STYLES} />
        </View>
      ) : null}
    </OutsidePressHandler>
  );
}

function Heart({ isAddedToFavorites, showAnimation, setShowAnimation }: AddFavoriteItemProps) {
  if (!isAddedToFavorites) return <FavoriteEmptyContainer />;
  if (!showAnimation) return <FavoritedDefaultContainer />;
  return (
    <View style={styles.animation}>
      <AnimationPlayer source={FavoriteIconAnimation} resizeMode="cover" onFinish={() => setShowAnimation?.(false)} />
    </View>
  );
}

/** Saves or removes a favorite product or restaurant. For a product, `useFavoriteHeart` returns the props. */
export function AddFavoriteItem({ name, onPress, style, lessThanMinModifierGroup, ...heart }: AddFavoriteItemProps) {
  const { isAddedToFavorites } = heart;
  const label = isAddedToFavorites ? t('favorite.removeFromFavorite') : t('favorite.addToFavorite');

  return (
    <View style={styles.container}>
      {lessThanMinModifierGroup && !isAddedToFavorites ? (
        <HeartThatExplains name={name} style={style} />
      ) : (
        <Touchable
          testID={isAddedToFavorites ? 'favoritedIcon' : 'unFavoritedIcon'}
          aria-label={joinParts([label, name], ', ')}
          hitSlop={HIT_SLOP}
          onPress={onPress}
          style={[styles.target, style]}
        >
          <Heart {...heart} />
        </Touchable>
      )}
    </View>
  );
}

const TOOLTIP_STYLES = { rowStyle: { fontSize: 13, lineHeight: 18 } };

const styles = StyleSheet.create({
  container: { alignItems: 'flex-end', zIndex: 1 },
  // Accessibility rules (WCAG) require a touch target of 24 pixels, and browsers ignore `HIT_SLOP`.
  target: { paddingVertical: (24 - HEART.height) / 2 },
  animation: { ...HEART, transform: [{ scale: 1.5 }] },
  tooltip: { position: 'absolute', top: -10, right: HEART.width + 10, alignItems: 'flex-end' },
});
