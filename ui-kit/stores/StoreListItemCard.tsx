/*
 * Lays out one restaurant of a list in two columns. The left one stacks the title, the subtitles,
 * the rows from StoreDetailLines and the caller's buttons; the right one has an optional distance
 * and the children. The theme entry contributes only styles here, no default props. The card
 * itself handles no press except the one on its title.
 */
import type { ReactNode } from 'react';
import { type GestureResponderEvent, View, type ViewProps } from 'react-native';
import { Touchable } from '../elements/Touchable';
import type { StylesOf } from '../styles/Style';
import { useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';
import { HeaderThree, ParagraphHint, ParagraphSmall } from '../typography/variants';
import { StoreDetailLines, type StoreDetails } from './StoreDetailLines';

export enum EStoreListItemCardComponents {
  StoreListItemCard = 'StoreListItemCard',
}

/**
 * The slots are empty but needed: they name what the theme and the caller can style.
 * StoreDetailLines reads `storeStatusWrapper`, `details`, `detailsUnavailable` and `lastDetails`
 * from the same map.
 */
const defaultStyles = defineStyles({
  listItem: {},
  listItemHighlighted: {},
  leftColumn: {},
  rightColumn: {},
  mainTitle: {},
  subTitleWrapper: {},
  firstSubTitle: {},
  subTitle: {},
  distance: {},
  detailsWrapper: {},
  storeStatusWrapper: {},
  details: {},
  detailsUnavailable: {},
  lastDetails: {},
});

export interface StoreListItemCardProps extends StoreDetails, ViewProps {
  title?: ReactNode;
  onTitlePress?: () => void;
  firstSubtitle?: string;
  secondSubtitle?: string;
  distance?: string;
  /** In the left column, below the subtitles. */
  showDistance?: boolean;
  /** Shows the distance at the top of the right column, even if `showDistance` shows it, too. */
  isRightColumnExtended?: boolean;
  /**
   * Called during each render; the result goes below the detail rows.
   */
  renderCTAButtons?: () => ReactNode;
  /**
   * Highlights the whole card, whereas `storeWorkingSchedule.isHighlighted` affects only the
   * status text.
   */
  isHighlighted?: boolean;
  /** The right column. */
  children?: ReactNode;
  styles?: StylesOf<typeof defaultStyles>;
}

export function StoreListItemCard(props: StoreListItemCardProps) {
  // Several names are taken out only to keep them off the outer `View`, since StoreDetailLines
  // gets the complete `props`. A field added to `StoreDetails` must be listed here as well, or it
  // ends up in `rest`.
  const {
    title,
    onTitlePress,
    firstSubtitle,
    secondSubtitle,
    distance,
    showDistance,
    isRightColumnExtended,
    renderCTAButtons,
    isHighlighted,
    children,
    styles: ownStyles,
    style,
    storeId = '',
    showStoreId,
    storeIdTitle,
    storeWorkingSchedule,
    locationServices,
    showStoreServiceDetails,
    storeServiceDetails,
    storeServiceDetailsStyle,
    extraContainerStyle,
    renderIcon,
    ...rest
  } = props;
  const { baseStyles } = useComponent(EStoreListItemCardComponents.StoreListItemCard);
  const styles = useThemedStyles(defaultStyles, baseStyles, ownStyles);

  // Stops the event so that a press on the title doesn't also reach press handlers further out.
  function pressTitle(event: GestureResponderEvent) {
    event.stopPropagation();
    onTitlePress?.();
  }

  // A title that is an element needs a `View`, because VoiceOver can't read views inside texts.
  const Title = typeof title === 'object' ? View : HeaderThree;
  // The title is part of the test ID only if it is a string: "locationName - 12 - Main" for the
  // title "Main" of store 12, but nothing after the last dash for an element.
  const titleText = (
    <Title testID={`locationName - ${storeId} - ${typeof title === 'string' ? title : ''}`} style={styles.mainTitle}>
      {title}
    </Title>
  );
  // The filter drops missing and empty texts, so no blank lines remain. Each `id` serves as React
  // key and as the start of the test ID.
  const subtitles = [
    { id: 'storeAddressStreet', text: firstSubtitle, style: styles.firstSubTitle },
    { id: 'storeAddressCity', text: secondSubtitle, style: styles.subTitle },
    { id: 'distance', text: showDistance ? distance : undefined, style: styles.distance },
  ].filter(({ text }) => text);

  // `testID` stands before `rest` so that a caller can replace it, and `style` after it so that
  // the card's own styles stay. The highlight comes last and wins over the caller's `style`. An
  // extended right column keeps its wrapper around the distance even if there is no distance.
  return (
    <View
      testID={`storeListItem - ${storeId}`}
      {...rest}
      style={[styles.listItem, style, isHighlighted && styles.listItemHighlighted]}
    >
      <View testID="storeListItemLeftColumn" style={styles.leftColumn}>
        {onTitlePress ? (
          <Touchable role="link" accessible={false} onPress={pressTitle}>
            {titleText}
          </Touchable>
        ) : (
          titleText
        )}
        <View style={styles.subTitleWrapper}>
          {subtitles.map((line) => (
            <ParagraphSmall key={line.id} testID={`${line.id} - ${storeId} - ${line.text}`} style={line.style}>
              {line.text}
            </ParagraphSmall>
          ))}
        </View>
        <View style={styles.detailsWrapper}>
          <StoreDetailLines details={props} styles={styles} />
          {renderCTAButtons?.()}
        </View>
      </View>
      <View testID="storeListItemRightColumn" style={styles.rightColumn}>
        {isRightColumnExtended && (
          <View>{distance ? <ParagraphHint style={styles.distance}>{distance}</ParagraphHint> : null}</View>
        )}
        {children}
      </View>
    </View>
  );
}
