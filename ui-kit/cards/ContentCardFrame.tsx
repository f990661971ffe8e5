import { View } from 'react-native';
import { Badge } from '../badges/Badge';
import { Image } from '../elements/Image';
import { definedOnly } from '../styles/definedOnly';
import type { FlatStyles } from '../styles/Style';
import type { ContentCardProps } from './contentCard';

interface ContentCardFrameProps extends Omit<ContentCardProps, 'styles'> {
  /** The prefix of the test ids, such as "PrimaryContentCard". */
  cardName: string;
  styles: FlatStyles<'wrapper' | 'image' | 'content'>;
}

/** What `BannerPrimary` and `BannerSecondary` share. */
export function ContentCardFrame(props: ContentCardFrameProps) {
  const {
    cardName,
    url,
    badgeText,
    badgeFontSize,
    badgeFontColor,
    badgeBackgroundColor,
    cardDetailsTitle: _title,
    cardDetailsDescription: _description,
    styles,
    style,
    children,
    ...rest
  } = props;

  return (
    <View testID={cardName} {...rest} style={[styles.wrapper, style]}>
      <Image testID={`${cardName} - Image`} uri={url} resizeMode="stretch" style={styles.image} />
      {badgeText ? (
        <Badge
          {...definedOnly({
            badgeText,
            badgeFontColor,
            badgeBackgroundColor,
            badgeFontSize: Number(badgeFontSize) || undefined,
          })}
          accessibilityLabel={{ testID: `${cardName} - Badge` }}
        />
      ) : null}
      <View style={styles.content}>{children}</View>
    </View>
  );
}
