import { Icon, Touchable } from '@corvane/ui-kit';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { shadows } from '../../../theme/shadows';

const floatButtonSize = 55;

const { dark, lightBorder, shadow } = byBrand(
  {
    [BRAND_IDS.Nobix]: {
      dark: palette.secondary.dark,
      lightBorder: palette.secondary.dark,
      shadow: shadows.disableShadow,
    },
  },
  { dark: '#2A221C', lightBorder: palette.common.white, shadow: shadows.basicShadow },
);

type UserLocationButtonProps = { isInactiveView: boolean; isLocating: boolean; onPress: () => void };

/** `isInactiveView` makes the button dark, for example after the customer has moved the map. */
export function UserLocationButton({ isInactiveView, isLocating, onPress }: UserLocationButtonProps) {
  const iconColor = isInactiveView ? palette.common.white : dark;

  return (
    <Touchable
      accessibilityLabel={t('myLocation.location')}
      aria-busy={isLocating}
      testID={`userLocationButton - ${isInactiveView ? 'not active' : 'active'}`}
      style={[styles.button, isInactiveView ? styles.dark : styles.light]}
      onPress={onPress}
    >
      {isLocating ? (
        <ActivityIndicator aria-hidden color={iconColor} />
      ) : (
        <Icon name="crosshairs-gps" size={24} color={iconColor} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 10,
    bottom: 48,
    width: floatButtonSize,
    height: floatButtonSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: floatButtonSize / 2,
    borderWidth: 1,
    ...shadow,
  },
  dark: { backgroundColor: dark, borderColor: dark },
  light: { backgroundColor: palette.common.white, borderColor: lightBorder },
});
