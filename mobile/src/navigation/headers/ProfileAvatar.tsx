import {
  type AccessibilityPropsWithTestID,
  Image,
  type ImageProps,
  SKIPPED_BY_KEYBOARD,
  Touchable,
} from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { t } from '../../locales/t';
import { colors } from '../../theme/colors/colors';
import { DEFAULT_OPACITY } from '../../theme/constants';

export type ProfileAvatarProps = Omit<ImageProps, 'uri'> & {
  url?: string | null;
  defaultAvatarUrl?: string | null;
  isUploading?: boolean;
  spinnerSize?: 'small' | 'large';
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Without `onPress`, this component isn't a button. */
export function ProfileAvatar(props: ProfileAvatarProps) {
  const {
    url,
    defaultAvatarUrl,
    isUploading,
    spinnerSize = 'large',
    onPress,
    containerStyle,
    children,
    accessibilityLabel,
    accessibilityRole,
    accessibilityHint,
    accessible,
    style,
    ...picture
  } = props;
  const uri = url || defaultAvatarUrl;
  // Don't pass these props to the image, or screen readers would find a button without a name.
  const spoken: AccessibilityPropsWithTestID = { accessibilityLabel, accessibilityHint, accessible, accessibilityRole };

  return (
    <Touchable
      {...spoken}
      {...((!onPress || accessible === false) && SKIPPED_BY_KEYBOARD)}
      disabled={!onPress}
      onPress={onPress}
      activeOpacity={DEFAULT_OPACITY}
      style={[styles.avatarInnerContainer, containerStyle]}
    >
      {isUploading && (
        <ActivityIndicator
          aria-label={t('common.loading')}
          testID="avatarSpinner"
          color={colors.white}
          size={spinnerSize}
          style={styles.spinner}
        />
      )}
      {uri ? (
        <Image
          uri={uri}
          resizeMode="cover"
          testID={uri === defaultAvatarUrl ? 'defaultAvatarImage' : 'avatarImage'}
          {...picture}
          style={[styles.avatar, style]}
        />
      ) : null}
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  avatarInnerContainer: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  avatar: { width: '100%', height: '100%', borderRadius: 60 },
  spinner: { position: 'absolute', zIndex: 1 },
});
