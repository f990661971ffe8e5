import { ActiveBadge, getAccessibilityLabel, HeaderButtonRight } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { AccessibilityRole } from './AccessibilityRole';
import {
  ACTIVE_INDICATOR_COLOR,
  brandedHeaderConfig,
  brandedHeaderRightIcon,
  brandedHeaderRightUserIcon,
} from './brandedHeaderConfig';
import { activeIndicatorStyles, rightAlignedMenuIconStyles } from './headerStyles';
import { ProfileAvatar } from './ProfileAvatar';
import { useGetDealsCount } from './useGetDealsCount';

type Props = { tintColor?: string; onPress: () => void };

function MenuIcon({ tintColor, onPress }: Props) {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const hasDeals = useGetDealsCount() !== undefined;

  return (
    <View>
      <HeaderButtonRight
        {...(isLoggedIn ? brandedHeaderRightUserIcon : brandedHeaderRightIcon)}
        {...getAccessibilityLabel(t('moreOptions.kebabIcon'), 'Header Button Right')}
        iconColor={tintColor}
        onPress={onPress}
      />
      {hasDeals && (
        <View testID="dealsIndicator" style={styles.overIcon}>
          <ActiveBadge showIndicator badgeColor={ACTIVE_INDICATOR_COLOR} style={activeIndicatorStyles} />
        </View>
      )}
    </View>
  );
}

function AvatarOrMenuIcon(props: Props) {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const { profileAvatarUrl, defaultProfileAvatarUrl } = useAppSelector(select.user.userDetails) ?? {};
  const hasOwnPicture = isLoggedIn && !!profileAvatarUrl && profileAvatarUrl !== defaultProfileAvatarUrl;

  if (!hasOwnPicture) {
    // Hide the `ProfileAvatar` from screen readers. It only makes the icon's touch target larger.
    return (
      <ProfileAvatar accessible={false} onPress={props.onPress}>
        <View style={rightAlignedMenuIconStyles}>
          <MenuIcon {...props} />
        </View>
      </ProfileAvatar>
    );
  }
  return (
    <ProfileAvatar
      {...getAccessibilityLabel(t('moreOptions.kebabIcon'), 'Header Profile Avatar', true, AccessibilityRole.button)}
      url={profileAvatarUrl}
      style={brandedHeaderConfig.headerRightProfileImageStyle}
      onPress={props.onPress}
    />
  );
}

/** Opens the app menu with the account and other links, not the restaurant's menu. */
export const AppMenuButton = byBrand<(props: Props) => ReactNode>(
  { [BRAND_IDS.Mervos]: MenuIcon, [BRAND_IDS.ZAQ]: MenuIcon, [BRAND_IDS.Nobix]: AvatarOrMenuIcon },
  () => null,
);

const styles = StyleSheet.create({
  overIcon: { position: 'absolute', top: 0, right: 0, pointerEvents: 'none' },
});
