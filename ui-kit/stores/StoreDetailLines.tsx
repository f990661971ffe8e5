import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { AccessibilityPropsWithTestID } from '../accessibility/accessibilityProps';
import type { AnyStyle, FlatStyles } from '../styles/Style';
import { ParagraphHint } from '../typography/variants';

/** A restaurant's opening status, such as "Closing Soon", and how to show it. */
export interface StoreOpeningStatus {
  storeStatus?: string;
  /**
   * Highlights the status text, for example of a closed restaurant. The theme must define the highlight in the style
   * `detailsUnavailable`.
   */
  isHighlighted?: boolean;
  /** If true, `renderCloseStatusItem` is shown instead of the status text. */
  enableStoreStatusInfoIcon?: boolean;
  /** Your own element for the opening status. Despite the name, it is also shown for open restaurants. */
  renderCloseStatusItem?: ReactNode;
}

/** The details that `StoreDetailLines` shows of a restaurant, such as its id and its services. */
export interface StoreDetails {
  storeId?: string;
  showStoreId?: boolean;
  storeIdTitle?: string;
  /** The restaurant's current opening status, such as "Closing Soon". */
  storeWorkingSchedule?: StoreOpeningStatus;
  locationServices?: readonly string[];
  showStoreServiceDetails?: boolean;
  storeServiceDetails?: string;
  storeServiceDetailsStyle?: AnyStyle;
  /** Overrides the style of the row that shows `storeServiceDetails`. */
  extraContainerStyle?: AnyStyle;
  /** An icon before `storeServiceDetails`. */
  renderIcon?: ReactNode;
}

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

function linesOf({ details, styles }: StoreDetailLinesProps): Line[] {
  const { storeId = '', storeIdTitle = '', storeWorkingSchedule: schedule = {}, storeServiceDetails } = details;
  const services = details.locationServices?.join(', ');
  const lines: Line[] = [];

  if (details.showStoreId && storeId) {
    lines.push({ key: 'id', text: `${storeIdTitle}: ${storeId}`, testID: `storeID - ${storeId}` });
  }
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

/** Shows a restaurant's details in one row each, such as its id and its opening status. */
export function StoreDetailLines(props: StoreDetailLinesProps) {
  const { styles } = props;
  const lines = linesOf(props);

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
