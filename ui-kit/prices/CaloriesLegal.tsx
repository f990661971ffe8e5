/*
 * Shows up to two legal texts about calories, with a divider above them if wanted. While loading,
 * a skeleton stands in for both texts, even if data is already there. Afterwards the first text
 * decides whether anything is drawn, and the second is added below it if given. Both go through
 * `ContentfulRichText` with the same URL and styles.
 */
import { View, type ViewProps } from 'react-native';
import { Divider } from '../elements/Divider';
import { ContentfulRichText } from '../richText/ContentfulRichText';
import type { RichTextNode } from '../richText/RichTextNode';
import { TextSkeleton } from '../skeletons/TextSkeleton';
import type { AnyStyle, StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';

export enum ECaloriesLegalComponents {
  CaloriesLegal = 'CaloriesLegal',
}

const defaultStyles = defineStyles({
  caloriesLegalContainer: { paddingHorizontal: 20 },
  divider: {},
  caloriesLegalWrapper: {},
  caloriesLegal: { marginVertical: 20 },
  caloriesLegalText: {},
  caloriesLegalTextSkeleton: { height: 14, marginBottom: 2 },
});

export interface CaloriesLegalProps extends Omit<ViewProps, 'children'> {
  /**
   * Null, `undefined` and an object without keys all count as empty.
   */
  data?: RichTextNode | null;
  /** A second legal text below `data`. If `data` is empty, neither is shown. */
  caloriesDisclaimerData?: RichTextNode | null;
  loading?: boolean;
  withDivider?: boolean;
  /** Without the brand's URL, links to the site's own pages do nothing. */
  baseUrl?: string;
  /**
   * Applied before `style`, which wins where both set the same key.
   */
  containerStyles?: AnyStyle;
  /**
   * Applies to the skeleton as well as to both texts.
   */
  richTextContainerStyles?: AnyStyle;
  richTextTextStyles?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

/** The statement about calories that a menu must show by law. */
export function CaloriesLegal(ownProps: CaloriesLegalProps) {
  const [props, styles] = useThemed(ECaloriesLegalComponents.CaloriesLegal, ownProps, defaultStyles);
  const {
    data,
    caloriesDisclaimerData,
    loading,
    withDivider = true,
    baseUrl,
    containerStyles,
    richTextContainerStyles,
    richTextTextStyles,
    style,
    ...rest
  } = props;
  // Loading has to be checked first, because the data is usually still empty then and the skeleton
  // would never appear. Returning null also drops the divider and the padding, so no gap is left.
  if (!loading && Object.keys(data ?? {}).length === 0) return null;

  // Shared by the skeleton and the texts, so the vertical margin of 20 is the same before and
  // after loading.
  const blockStyle = [styles.caloriesLegal, richTextContainerStyles];
  const richText = { baseUrl, style: blockStyle, textStyle: [styles.caloriesLegalText, richTextTextStyles] };

  return (
    <View {...rest} style={[styles.caloriesLegalContainer, containerStyles, style]}>
      {withDivider && <Divider autoWidth color="grey.4" style={styles.divider} />}
      {loading ? (
        <TextSkeleton rowsValue={3} rowStyle={styles.caloriesLegalTextSkeleton} containerStyle={blockStyle} />
      ) : (
        <View testID="caloriesStatementLabel" style={styles.caloriesLegalWrapper}>
          <ContentfulRichText {...richText} data={data} />
        </View>
      )}
      {!loading && caloriesDisclaimerData ? (
        <View testID="nutritionStatementLabel" style={styles.caloriesLegalWrapper}>
          <ContentfulRichText {...richText} data={caloriesDisclaimerData} />
        </View>
      ) : null}
    </View>
  );
}
