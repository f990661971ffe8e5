import {
  OverridableTypography,
  Paragraph,
  ProductTitle,
  type TypographyVariant,
  typographyStandardValues,
} from '@corvane/ui-kit';
import { LONG_TEXT, Page, Sample } from '../Sample';

const isVariant = (name: string): name is TypographyVariant => name in typographyStandardValues;

export function TypographyPage() {
  return (
    <Page>
      <Sample title="Variants">
        {Object.keys(typographyStandardValues)
          .filter(isVariant)
          .map((variant) => (
            <OverridableTypography key={variant} variant={variant}>
              {variant}
            </OverridableTypography>
          ))}
      </Sample>
      <Sample title="Overrides and long texts">
        <Paragraph color="primary.main" textDecorationLine="line-through">
          $5.99
        </Paragraph>
        <Paragraph numberOfLines={1}>{LONG_TEXT}</Paragraph>
        <ProductTitle>{`${LONG_TEXT} ${LONG_TEXT}`}</ProductTitle>
      </Sample>
    </Page>
  );
}
