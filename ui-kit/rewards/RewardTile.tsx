import { type ImageSourcePropType, View, type ViewProps } from 'react-native';
import { Image } from '../elements/Image';
import { LARGEST_SCALE_OF_NAMES, LargestTextScale, Text } from '../elements/Text';
import { Icon } from '../icon/Icon';
import { definedOnly } from '../styles/definedOnly';
import { offscreenLayoutStyle } from '../styles/offscreenLayoutStyle';
import type { StylesOf } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import { useColor } from '../theme/themeHooks';
import { defineStyles, useThemed } from '../theme/useThemed';

export enum ERewardTileComponents {
  RewardTile = 'RewardTile',
}

const REWARDS_TILE_ICON_DEFAULT_SIZE = 11;

const defaultStyles = defineStyles({
  rewardItem: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 88,
    paddingHorizontal: 8,
    paddingVertical: 7,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 3,
    backgroundColor: 'common.white',
    shadow: 'secondaryShadow',
  },
  rewardImage: { width: 96, height: 72, resizeMode: 'contain' },
  textContainer: { flex: 1, gap: 2 },
  title: { typography: 'Subheader3' },
  subtitleContainer: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  subtitle: { typography: 'ParagraphHint', flexShrink: 1 },
  icon: {},
});

export interface RewardTileProps extends ViewProps {
  image?: string | null;
  fallbackImage?: ImageSourcePropType;
  title?: string;
  titleNumberOfLines?: number;
  subtitle?: string;
  subtitleNumberOfLines?: number;
  /** If false or missing, a padlock is shown before the subtitle. */
  isRewardAvailable?: boolean;
  iconSize?: number;
  subtitleColor?: ColorToken;
  lockIconColor?: ColorToken;
  styles?: StylesOf<typeof defaultStyles>;
}

/** Pass links such as "Details" as `children`. */
export function RewardTile(ownProps: RewardTileProps) {
  const [props, styles] = useThemed(ERewardTileComponents.RewardTile, ownProps, defaultStyles);
  const {
    image,
    fallbackImage,
    title,
    titleNumberOfLines,
    subtitle,
    subtitleNumberOfLines,
    isRewardAvailable,
    iconSize = REWARDS_TILE_ICON_DEFAULT_SIZE,
    subtitleColor,
    lockIconColor,
    children,
    style,
    ...rest
  } = props;
  const subtitleTint = definedOnly({ color: useColor(subtitleColor, true) });
  const lockTint = definedOnly({ color: useColor(lockIconColor, true) });

  return (
    <View {...rest} style={[styles.rewardItem, offscreenLayoutStyle, style]}>
      <Image fadesIn uri={image} source={fallbackImage} style={styles.rewardImage} />
      <View style={styles.textContainer}>
        <LargestTextScale value={LARGEST_SCALE_OF_NAMES}>
          <Text numberOfLines={titleNumberOfLines} style={styles.title}>
            {title}
          </Text>
          <View style={styles.subtitleContainer}>
            {!isRewardAvailable && (
              <Icon
                name="lock"
                size={iconSize}
                role="img"
                accessibilityLabel="Locked"
                style={[styles.icon, lockTint]}
              />
            )}
            <Text numberOfLines={subtitleNumberOfLines} style={[styles.subtitle, subtitleTint]}>
              {subtitle}
            </Text>
          </View>
        </LargestTextScale>
        {children}
      </View>
    </View>
  );
}
