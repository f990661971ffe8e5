/*
 * Turns the details of a restaurant into rows of small text. `linesOf` decides which lines exist
 * and in what order, as plain data, and `StoreDetailLines` draws them without knowing what they
 * mean. The status line is added unconditionally, so the list is never empty. The styles come from
 * the caller.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { AccessibilityPropsWithTestID } from '../accessibility/accessibilityProps';
import type { AnyStyle, FlatStyles } from '../styles/Style';
import { ParagraphHint } from '../typography/variants';

export interface StoreOpeningStatus {
  storeStatus?: string;
  /** Highlights the status with the theme's style `detailsUnavailable`, for example of a closed restaurant. */
  isHighlighted?: boolean;
  /** Shows `renderCloseStatusItem` instead of the status text. */
  enableStoreStatusInfoIcon?: boolean;
  /** Despite its name, also shown for open restaurants. */
  renderCloseStatusItem?: ReactNode;
}

export interface StoreDetails {
  storeId?: string;
  showStoreId?: boolean;
  storeIdTitle?: string;
  storeWorkingSchedule?: StoreOpeningStatus;
  locationServices?: readonly string[];
  showStoreServiceDetails?: boolean;
  storeServiceDetails?: string;
  storeServiceDetailsStyle?: AnyStyle;
  /** The row with `storeServiceDetails`. */
  extraContainerStyle?: AnyStyle;
  /** Before `storeServiceDetails`. */
  renderIcon?: ReactNode;
}

/**
 * Fields that `StoreDetailLines` doesn't pick out by name are spread onto the text as
 * accessibility props. A new field of another kind must be picked out there, too.
 */
interface Line extends AccessibilityPropsWithTestID {
  key: string;
  text?: string;
  textStyle?: AnyStyle;
  containerStyle?: AnyStyle;
  icon?: ReactNode;
  replacement?: ReactNode;
}

interface StoreDetailLinesProps {
  details: StoreDetails;
  styles: FlatStyles<'storeStatusWrapper' | 'details' | 'detailsUnavailable' | 'lastDetails'>;
}

/**
 * With `showStoreId`, the ID "12" and the title "Store", the first line reads "Store: 12" and has
 * the test ID "storeID - 12".
 */
function linesOf({ details, styles }: StoreDetailLinesProps): Line[] {
  const { storeId = '', storeIdTitle = '', storeWorkingSchedule: schedule = {}, storeServiceDetails } = details;
  // An empty list joins to an empty string, so it adds no line, just like a missing one.
  const services = details.locationServices?.join(', ');
  const lines: Line[] = [];

  if (details.showStoreId && storeId) {
    lines.push({ key: 'id', text: `${storeIdTitle}: ${storeId}`, testID: `storeID - ${storeId}` });
  }
  // Without a status text the row is still there, with an empty text.
  lines.push({
    key: 'status',
    text: schedule.storeStatus,
    testID: `storeTimings - ${storeId} - ${schedule.storeStatus ?? ''}`,
    textStyle: schedule.isHighlighted && styles.detailsUnavailable,
    replacement: schedule.enableStoreStatusInfoIcon ? schedule.renderCloseStatusItem : undefined,
  });
  if (details.showStoreServiceDetails) {
    lines.push({
      key: 'serviceDetails',
      text: storeServiceDetails,
      testID: `storeServiceDetails - ${storeServiceDetails ?? ''}`,
      accessible: true,
      accessibilityLabel: storeServiceDetails ?? 'store service details',
      textStyle: details.storeServiceDetailsStyle,
      containerStyle: details.extraContainerStyle,
      icon: details.renderIcon,
    });
  }
  if (services) lines.push({ key: 'services', text: services, testID: `restaurantDescription - ${services}` });
  return lines;
}

export function StoreDetailLines(props: StoreDetailLinesProps) {
  const { styles } = props;
  const lines = linesOf(props);

  // `replacement` falls back to the text if it is null or undefined, so turning on the info icon
  // without giving an item still shows the status. A replacement gets neither the accessibility
  // props nor `lastDetails`.
  return lines.map(({ key, text, textStyle, containerStyle, icon, replacement, ...a11y }, position) => (
    <View key={key} style={[styles.storeStatusWrapper, containerStyle]}>
      {icon}
      {replacement ?? (
        <ParagraphHint
          {...a11y}
          style={[styles.details, textStyle, position === lines.length - 1 && styles.lastDetails]}
        >
          {text}
        </ParagraphHint>
      )}
    </View>
  ));
}
