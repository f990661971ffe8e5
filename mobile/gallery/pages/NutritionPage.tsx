import {
  CaloriesLegal,
  ESodiumWarningMessageTextPosition,
  NutritionInfo,
  type RichTextNode,
  SodiumWarningIcon,
  SodiumWarningMessage,
} from '@corvane/ui-kit';
import { useState } from 'react';
import { LONG_TEXT, Page, Sample } from '../Sample';

const WARNING = 'The sodium content of this item is higher than the total daily recommended limit (2,300 mg).';

const factsFor = (calories: number) => [
  { name: 'Calories', value: calories },
  { name: 'Trans fat (g)', value: 0 },
  { name: 'Sugars (g)', value: null },
  { name: LONG_TEXT, value: '12 g' },
];

const statement = (value: string): RichTextNode => ({
  nodeType: 'document',
  content: [{ nodeType: 'paragraph', content: [{ nodeType: 'text', value }] }],
});

export function NutritionPage() {
  const [size, setSize] = useState('Small');

  return (
    <Page>
      <Sample title="NutritionInfo: with tabs, without facts, nested">
        <NutritionInfo
          tabs={['Small', 'Large']}
          onTabChange={setSize}
          nutritionalFacts={factsFor(size === 'Small' ? 320 : 610)}
          allergensInfo="Contains: milk, wheat, soy"
        />
        <NutritionInfo />
        <NutritionInfo name="Combo" shouldShowEmptyNutritionFactsStr={false}>
          <NutritionInfo shouldUseFancyDesign name="Classic burger" nutritionalFacts={factsFor(540).slice(0, 2)} />
          <NutritionInfo shouldUseFancyDesign name={LONG_TEXT} />
        </NutritionInfo>
      </Sample>
      <Sample title="SodiumWarningMessage, SodiumWarningIcon">
        <SodiumWarningMessage sodiumMessageText="Warning:" message={WARNING} />
        <SodiumWarningMessage
          sodiumMessageText="Sodium warning"
          sodiumMessagePosition={ESodiumWarningMessageTextPosition.ABOVE_ICON}
          message={WARNING}
        />
        <SodiumWarningIcon />
        <SodiumWarningIcon sodiumWarningText="Sodium warning" />
      </Sample>
      <Sample title="CaloriesLegal: two statements, loading">
        <CaloriesLegal
          data={statement('2,000 calories a day is used for general nutrition advice, but calorie needs vary.')}
          caloriesDisclaimerData={statement('More nutrition information is available on request.')}
        />
        <CaloriesLegal loading />
      </Sample>
    </Page>
  );
}
