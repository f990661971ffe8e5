import {
  BagItemComponents,
  BagItemComponentsRow,
  ETipType,
  Tip,
  type TipOption,
  TipsNew,
  useComponent,
  useTransformConfigStyle,
} from '@corvane/ui-kit';
import { useState } from 'react';
import { View } from 'react-native';
import { LONG_TEXT, Page, Sample } from '../Sample';

const COMBO = [
  { string: 'Classic burger', price: 6.49, topLevelRow: true },
  { string: 'Add bacon', price: 1.29 },
  { string: 'No onions', price: 0 },
  { string: 'Fries', price: 0.5, topLevelRow: true, sizeGroupName: 'Large' },
  { string: LONG_TEXT, price: 12 },
  { string: 'Cola', price: 0, topLevelRow: true },
];

const OTHER = { id: 'other', type: ETipType.variable, currency: '$', text: 'Other' };
const TIPS: TipOption[] = [
  { id: 'none', type: ETipType.fixed, currency: '$', amount: 0, text: 'NO TIP' },
  { id: 'change', type: ETipType.change, currency: '$', amount: 0.35 },
  { id: '15', type: ETipType.fixed, currency: '$', amount: 3.0015, percent: 15 },
  { id: '20', type: ETipType.fixed, currency: '$', amount: 12.75, percent: 20 },
  OTHER,
];
const RELOADS = [...[10, 25, 50].map((amount) => ({ id: amount, currency: '$', amount })), OTHER];
const MAXIMUM_TIP = 20;

export function CheckoutPage() {
  const [tip, setTip] = useState(TIPS[2]);
  const [reload, setReload] = useState<TipOption>(OTHER);
  const tipStyles = useTransformConfigStyle(useComponent('Tips').baseStyles);

  return (
    <Page>
      <Sample title="BagItemComponents: whole" style={{ gap: 2 }}>
        <BagItemComponents items={COMBO} />
      </Sample>
      <Sample title="BagItemComponents: a shortened combo, with dots" style={{ gap: 2 }}>
        <BagItemComponents
          items={COMBO}
          isCombo
          shouldHideEntryItemPrice
          showDot
          shortenIngredientsList
          totalItemsToShow={3}
          linkColor="grey.6"
        />
      </Sample>
      <Sample title="BagItemComponentsRow: free, a discount, without a price" style={{ gap: 2 }}>
        <BagItemComponentsRow title="No onions" price={0} />
        <BagItemComponentsRow title="Smaller drink" price={-0.5} />
        <BagItemComponentsRow title={LONG_TEXT} price={1} removePrice />
      </Sample>
      <Sample
        title={`TipsNew and its TipCustom; only brands that take tips style them (chosen: ${tip?.id}, ${tip?.amount})`}
      >
        <TipsNew
          tips={TIPS}
          selectedTip={tip}
          onSetTip={setTip}
          changeTipText={'Keep\nThe Change'}
          error={Number(tip?.amount) > MAXIMUM_TIP ? `A tip can be $${MAXIMUM_TIP} at most.` : ''}
        />
      </Sample>
      <Sample title="TipsNew: with a default amount and an error">
        <TipsNew
          tips={RELOADS}
          selectedTip={reload}
          onSetTip={setReload}
          defaultCustomTipAmount={12.5}
          error={LONG_TEXT}
        />
      </Sample>
      <Sample title="Tip and its TipsTitleSubtitle: chosen, disabled">
        <View style={tipStyles.tipsContainer}>
          <Tip tip={{ id: 1, currency: '$', amount: 2.5, percent: 10 }} isSelected styles={tipStyles} />
          <Tip tip={{ id: 2, currency: '$', amount: 5, percent: 20 }} isDisabled styles={tipStyles} />
        </View>
      </Sample>
      <Sample title="TipsNew: empty">
        <TipsNew tips={[]} />
      </Sample>
    </Page>
  );
}
