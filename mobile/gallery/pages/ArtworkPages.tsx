import { AnimationPlayer, Icon, isIconName, LoopingAnimation } from '@corvane/ui-kit';
import { type ComponentType, type ReactNode, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import * as assets from '../../src/assets';
import iconFontDefinition from '../../src/assets/icons/iconFontDefinition.json';
import { FontTypes } from '../../src/theme/fonts/FontTypes';
import { getFont } from '../../src/theme/fonts/fontRegistry';
import { Page, Sample } from '../Sample';

function Tile({ name, width, children }: { name: string; width: number; children: ReactNode }) {
  return (
    <View style={[styles.tile, { width }]}>
      {children}
      <Text style={styles.name}>{name}</Text>
    </View>
  );
}

export function IconsPage() {
  return (
    <Page>
      <Sample title="Font roles">
        {Object.values(FontTypes).map((role) => (
          <Text key={role} style={{ fontFamily: getFont(role), fontSize: 18 }}>
            {role}: Jalapeño melt, $12.49
          </Text>
        ))}
      </Sample>
      <Sample title="Icons" row>
        {iconFontDefinition.glyphs
          .map(({ css }) => css)
          .filter(isIconName)
          .map((css) => (
            <Tile key={css} name={css} width={50}>
              <Icon name={css} size={24} color="common.black" />
            </Tile>
          ))}
      </Sample>
    </Page>
  );
}

type Asset = (typeof assets)[keyof typeof assets];

const isAnimation = (asset: Asset) => typeof asset === 'object' && 'layers' in asset;
// A picture is a number on phones, and an object in browsers.
const isPicture = (asset: Asset): asset is number =>
  typeof asset === 'number' || (typeof asset === 'object' && 'uri' in asset);

function renderAsset(asset: Asset) {
  if (isPicture(asset)) return <Image source={asset} resizeMode="contain" style={styles.box} />;
  if (isAnimation(asset)) return <LoopingAnimation source={asset} style={styles.box} />;
  if (typeof asset !== 'function') return null;
  const Drawing: ComponentType<SvgProps> = asset;
  return <Drawing width={80} height={64} />;
}

export function PicturesPage() {
  const [progress, setProgress] = useState('waiting');
  return (
    <Page>
      <Sample title={`Played once: ${progress}`}>
        <View style={styles.box}>
          <AnimationPlayer
            source={assets.FavoriteIconAnimation}
            onLoaded={() => setProgress('playing')}
            onFinish={() => setProgress('finished')}
          />
        </View>
      </Sample>
      <Sample title="Animations, drawings and pictures" row style={styles.grey}>
        {Object.entries(assets).map(([name, asset]) => {
          const artwork = renderAsset(asset);
          return (
            artwork && (
              <Tile key={name} name={name} width={80}>
                {artwork}
              </Tile>
            )
          );
        })}
      </Sample>
    </Page>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  name: { fontSize: 8, color: '#374151', textAlign: 'center', maxWidth: '100%' },
  box: { width: 80, height: 64 },
  // Some drawings are white.
  grey: { backgroundColor: '#E5E7EB' },
});
