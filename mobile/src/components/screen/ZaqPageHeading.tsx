import { Image, LayoutHeader } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { BagBackground } from '../../assets/images/pictures';
import { colors } from '../../theme/colors/colors';

export function ZaqPageHeading({ testID, children }: { testID: string; children: string }) {
  return (
    <View style={styles.banner}>
      <Image source={BagBackground} resizeMode="cover" style={styles.picture} />
      <LayoutHeader testID={testID} showDivider={false} customTextStyle={styles.title}>
        {children}
      </LayoutHeader>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { backgroundColor: colors.text },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  title: { color: colors.white },
});
