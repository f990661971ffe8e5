/*
 * Fills the available space with a centred message, followed by optional extras. The texts and
 * extras go to EmptyLayoutContent, which lays them out, while this component adds the outer
 * container and decides which extras exist. Theme `baseProps` can supply defaults such as the
 * retry text.
 */
import type { ReactNode } from 'react';
import { type ImageSourcePropType, View } from 'react-native';
import { PrimaryLink } from '../buttons/namedButtons';
import type { ButtonComponent } from '../buttons/OverridableButton';
import { Image } from '../elements/Image';
import type { AnyStyle, StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';
import { EmptyLayoutContent } from './EmptyLayoutContent';

export enum EErrorPageComponents {
  ErrorPage = 'ErrorPage',
}

const defaultStyles = defineStyles({
  container: { flex: 1, justifyContent: 'center' },
  titlesWrapper: {},
  image: { width: 60, height: 60, marginTop: 20, marginBottom: 50 },
  retryLink: {},
});

export interface ErrorPageProps {
  title?: string;
  subtitle?: string;
  children?: ReactNode;
  footer?: ReactNode;
  /**
   * `emptyImageSource` has no effect unless this is true.
   */
  showImage?: boolean;
  emptyImageSource?: ImageSourcePropType;
  /** Without this, there is no button. */
  onPressLink?: () => void;
  retryText?: string;
  buttonComponent?: ButtonComponent;
  style?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

export function ErrorPage(ownProps: ErrorPageProps) {
  const [props, styles] = useThemed(EErrorPageComponents.ErrorPage, ownProps, defaultStyles);
  const {
    title,
    subtitle,
    children,
    footer,
    showImage,
    emptyImageSource,
    onPressLink,
    retryText,
    buttonComponent,
    style,
  } = props;
  // A replacement component must accept `text`, `onPress` and `style`.
  const RetryButton = buttonComponent ?? PrimaryLink;

  // Children, image, button and footer keep this order. No `above` is passed, so they follow the
  // subtitle unless the theme entry of EmptyLayoutContent sets it. The arrow function around
  // `onPressLink` keeps the press event out of the handler's arguments.
  return (
    <View style={[styles.container, style]}>
      <EmptyLayoutContent title={title} subtitle={subtitle} style={styles.titlesWrapper}>
        {children}
        {showImage && <Image source={emptyImageSource} style={styles.image} />}
        {onPressLink && <RetryButton text={retryText} onPress={() => onPressLink()} style={styles.retryLink} />}
        {footer}
      </EmptyLayoutContent>
    </View>
  );
}
