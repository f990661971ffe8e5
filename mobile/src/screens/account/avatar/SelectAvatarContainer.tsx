/*
 * Shows the photos of the device in a grid of three columns and hands the pressed one to the
 * profile. `usePhotoPages` reads the album in batches, once on mount and again whenever the list
 * nears its end, and `Gallery` renders what has been loaded so far. A press goes through
 * `useHandOverPhoto`, which gets the file, calls `selectPhoto` and closes the sheet.
 */
import { ESource_Type } from '@corvane/core';
import { photoAlbum } from '@corvane/platform';
import { EToastTypes, Image, Modal, showToast, Touchable, useEventCallback } from '@corvane/ui-kit';
import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { useCloseScreen } from '../../../hooks/useCloseScreen';
import { t } from '../../../locales/t';
import { MODAL_HEADER_HEIGHT, MODAL_PADDING_BOTTOM } from '../../../theme/constants';
import { useHandOverPhoto } from './useHandOverPhoto';

const BATCH_SIZE = 40;
const PHOTO_HEIGHT = 100;
const SEPARATOR_LENGTH = 20;
/**
 * The row style and `rowLayout` both use this height of 100 + 20 = 120. If they differed, the list
 * would compute wrong scroll positions.
 */
const ROW_HEIGHT = PHOTO_HEIGHT + SEPARATOR_LENGTH;

/** The sheet with the phone's photos, which only iOS opens. */
export function SelectAvatarContainer(props: ScreenProps<'SELECT_AVATAR'>) {
  // The file is requested inside the callback given to `handOver`, so a press during a running
  // hand-over doesn't ask the album for another file.
  const handOver = useHandOverPhoto(props, ESource_Type.GALLERY);
  const close = useCloseScreen();
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();

  return (
    <Modal
      headerTitle={t('profile.gallery.title')}
      onRequestClose={close}
      contentStyle={{ height: height - top - bottom - MODAL_PADDING_BOTTOM - MODAL_HEADER_HEIGHT }}
    >
      <Gallery onPick={(photo) => void handOver(() => photoAlbum.fileOf(photo))} />
    </Modal>
  );
}

function usePhotoPages() {
  const [photos, setPhotos] = useState<string[]>([]);
  // It is empty while a page loads, and after the last page.
  const nextCursor = useRef<number | undefined>(0);

  // Clearing the cursor before the request makes it a lock: a second call while a page loads finds
  // `undefined` and returns, so no page is added twice. Success stores the cursor of the next
  // page, which is `undefined` after the last one.
  const loadMore = useEventCallback(() => {
    const cursor = nextCursor.current;
    if (cursor === undefined) return;
    nextCursor.current = undefined;

    photoAlbum.readPage(BATCH_SIZE, cursor).then(
      (page) => {
        nextCursor.current = page.nextCursor;
        // Appends to the latest state, since the list may have been rendered again since the
        // request began.
        setPhotos((loaded) => [...loaded, ...page.photos]);
      },
      () => {
        // Puts the old cursor back, so the next call asks for the same page again instead of
        // stopping for good.
        nextCursor.current = cursor;
        showToast(t('common.genericError'), EToastTypes.ERROR);
      },
    );
  });
  // Loads the first page, because `onEndReached` alone should not be relied on while the list is
  // still empty.
  useEffect(loadMore, [loadMore]);

  return { photos, loadMore };
}

/**
 * With several columns the index counts rows, not photos. The first row starts below the top
 * padding of 20, so row 2 starts at 20 + 120 × 2 = 260.
 */
const rowLayout = (_: unknown, index: number) => ({
  index,
  length: ROW_HEIGHT,
  offset: SEPARATOR_LENGTH + ROW_HEIGHT * index,
});

/**
 * The index can serve as the key because photos are only ever appended. The first render covers
 * one batch: 40 photos in threes make 14 rows.
 */
function Gallery({ onPick }: { onPick: (photo: string) => void }) {
  const { photos, loadMore } = usePhotoPages();

  return (
    <FlatList
      testID="gallery"
      data={photos}
      numColumns={3}
      keyExtractor={(_, index) => String(index)}
      initialNumToRender={Math.ceil(BATCH_SIZE / 3)}
      getItemLayout={rowLayout}
      onEndReached={loadMore}
      onEndReachedThreshold={0.1}
      contentContainerStyle={styles.grid}
      columnWrapperStyle={styles.row}
      renderItem={({ item, index }) => <GalleryItem photo={item} position={index + 1} onPick={onPick} />}
    />
  );
}

function GalleryItem({ photo, position, onPick }: { photo: string; position: number; onPick(photo: string): void }) {
  return (
    <Touchable
      accessibilityLabel={t('profile.gallery.photo', { position })}
      testID={`galleryImage-${position}`}
      onPress={() => onPick(photo)}
      style={styles.cell}
    >
      <Image source={{ uri: photo }} resizeMode="cover" style={styles.photo} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  grid: { paddingTop: SEPARATOR_LENGTH },
  row: { height: ROW_HEIGHT, columnGap: '5%' },
  cell: { width: '30%' },
  photo: { width: '100%', height: PHOTO_HEIGHT },
});
