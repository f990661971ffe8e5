import { StyleSheet, View } from 'react-native';
import { EStoreListItemCardComponents } from '../stores/StoreListItemCard';
import { useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';
import { Block, Shimmer } from './Shimmer';

const defaultStyles = defineStyles({ listItem: {}, leftColumn: {} });

export function StoreListItemSkeleton() {
  const { baseStyles } = useComponent(EStoreListItemCardComponents.StoreListItemCard);
  const frame = useThemedStyles(defaultStyles, baseStyles);

  return (
    <Shimmer>
      <View style={[frame.listItem, styles.card]}>
        <View style={frame.leftColumn}>
          <Block style={styles.name} />
          <Block style={styles.line} />
          <Block style={styles.line} />
          <Block style={styles.line} />
          <Block style={styles.detail} />
          <Block style={styles.detail} />
          <Block style={styles.links} />
        </View>
        <Block style={styles.button} />
      </View>
    </Shimmer>
  );
}

const styles = StyleSheet.create({
  // The grey blocks would be hardly visible on the theme's grey card.
  card: { backgroundColor: 'transparent' },
  name: { width: '80%', height: 20, borderRadius: 3, marginBottom: 4 },
  line: { width: '60%', height: 14, borderRadius: 2, marginBottom: 4 },
  detail: { width: '40%', height: 12, borderRadius: 2, marginBottom: 2 },
  links: { width: '90%', height: 16, borderRadius: 2, marginTop: 20 },
  button: { width: 102, height: 44, borderRadius: 3, alignSelf: 'flex-end' },
});
