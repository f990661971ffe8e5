import {
  EActiveElement,
  HintLink,
  ModifierCard,
  ModifierProductCard,
  OptionItem,
  ParagraphHint,
} from '@corvane/ui-kit';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { foodPictureUrl } from '../foodPictureUrl';
import { LONG_TEXT, Page, Sample } from '../Sample';

export function ModifiersPage() {
  const [hasCheese, setHasCheese] = useState(true);
  const [isExtra, setIsExtra] = useState(false);
  const [hasBacon, setHasBacon] = useState(false);
  const [side, setSide] = useState('Fries');
  const [way, setWay] = useState('Drive-thru');

  const sideChoice = (title: string) => ({
    title,
    type: EActiveElement.radio,
    selected: side === title,
    onPress: () => setSide(title),
  });
  const wayChoice = (title: string, description: string, emoji: string) => ({
    option: { title, description, image: { url: foodPictureUrl(emoji, 'icon') } },
    isActive: way === title,
    handleSelect: () => setWay(title),
  });

  return (
    <Page>
      <Sample title="ModifierCard (only Nobix styles it): with a control, long, disabled" row>
        <ModifierCard
          title="Cheese"
          subtitle="+$0.60 • 80 Cal"
          imageUri={foodPictureUrl('🧀')}
          isSelected={hasCheese}
          onPress={() => setHasCheese(!hasCheese)}
          footer={<HintLink text={isExtra ? 'Extra' : 'Regular'} onPress={() => setIsExtra(!isExtra)} />}
          style={styles.tile}
        />
        <ModifierCard title={LONG_TEXT} imageUri={foodPictureUrl('🧅')} showCheckbox={false} style={styles.tile} />
        <ModifierCard
          title="Tomato"
          imageUri={foodPictureUrl('🍅')}
          disabled
          footer={<ParagraphHint>Sold out</ParagraphHint>}
          style={styles.tile}
        />
      </Sample>
      <Sample title="ModifierProductCard: check box, radio buttons, incomplete, disabled, title alone">
        <ModifierProductCard
          title="Bacon"
          subtitle="+$1.29 • 110 Cal"
          imageUri={foodPictureUrl('🥓')}
          selected={hasBacon}
          onPress={() => setHasBacon(!hasBacon)}
        />
        <ModifierProductCard
          {...sideChoice('Fries')}
          subtitle="410 Cal"
          imageUri={foodPictureUrl('🍟')}
          isModifyingAvailable
          isRequiredSelectionIncomplete
          missingModifierGroupsError="Choose a sauce"
        />
        <ModifierProductCard
          {...sideChoice(LONG_TEXT)}
          imageUri={foodPictureUrl('🥗')}
          modifiersString={`${LONG_TEXT}, ${LONG_TEXT}`}
          numberOfModifierStringLines={2}
        />
        <ModifierProductCard title="Pretzel" subtitle="Unavailable" imageUri={foodPictureUrl('🥨')} disabled />
        <ModifierProductCard title="Title alone" selectControlHidden />
      </Sample>
      <Sample title="OptionItem: chosen, long, unavailable, without icon" style={styles.options}>
        <OptionItem {...wayChoice('Drive-thru', 'Ready in about 10 minutes', '🚗')}>
          <HintLink text="Change time" style={styles.link} />
        </OptionItem>
        <OptionItem {...wayChoice('Carry out', `${LONG_TEXT}, ${LONG_TEXT}`, '🥡')} />
        <OptionItem option={{ title: 'Patio', description: 'Closed for the winter', featureFlag: false }} />
        <OptionItem option={{ title: 'Sunday', description: 'Closed' }} showRadioButton={false} disabled />
      </Sample>
    </Page>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1 },
  options: { gap: 0 },
  link: { alignSelf: 'flex-start', marginTop: 4 },
});
