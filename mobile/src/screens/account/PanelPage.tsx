import { Image } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Screen } from '../../components/screen/Screen';
import { palette } from '../../theme/colors/palette';

type Props = {
  children?: ReactNode;
  backgroundColor?: string;
  picture?: ImageSourcePropType;
  /** Limits the picture to this half of the page. Without a picture, limits the background color instead. */
  half?: 'top' | 'bottom';
};

export function PanelPage({ children, backgroundColor, picture, half }: Props) {
  const area = half ? styles[half] : styles.whole;

  return (
    <View style={styles.page}>
      <View style={[picture ? styles.whole : area, { backgroundColor }]} />
      {picture ? <Image source={picture} resizeMode="cover" style={area} /> : null}
      <Screen scroll>
        <View style={styles.card}>{children}</View>
      </Screen>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, minHeight: 0 },
  whole: { position: 'absolute', width: '100%', height: '100%' },
  top: { position: 'absolute', top: 0, width: '100%', height: '50%' },
  bottom: { position: 'absolute', bottom: 0, width: '100%', height: '50%' },
  card: {
    marginHorizontal: 20,
    marginVertical: 28,
    paddingHorizontal: 20,
    paddingVertical: 28,
    borderRadius: 8,
    backgroundColor: palette.common.white,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.18)',
  },
});
