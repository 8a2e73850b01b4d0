/*
 * Shows the chosen photos as a grid of two columns that ends in a tile for adding more. The page
 * works on its own copy of the stored photos and writes it back on going on, so changes are lost
 * when the customer leaves by going back. The kind of service in the store decides which page
 * comes next.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { FadingScrollView } from '../../../../Components/FadingScrollView';
import { FootButton } from '../../../../Components/FootButton';
import { Icon } from '../../../../Components/Icon';
import { PageContainer } from '../../../../Components/PageContainer';
import { PressableOpacity } from '../../../../Components/PressableOpacity';
import type { DamageReportRoutes } from '../../../../navigation/routes/damageReport';
import { useVehicleAndHousingStore } from '../../../../stores';
import { useArea } from '../../../../stores/areas';
import type { IPickedPhoto } from '../../../../stores/useVehicleAndHousingStore';
import { PhotoSheet } from '../../unopened/PhotoSheet';

/** Stands after the photos. */
const ADD = 'add';

/**
 * Also stands in the hint, so the number the customer reads follows a change made here.
 */
const FEWEST = 2;

/** Gathers photos of what is damaged. */
export function DamagePhotos({ navigation }: StackScreenProps<DamageReportRoutes, 'DamagePhotos'>) {
  const area = useArea();
  const { damagePictures, demandType } = useVehicleAndHousingStore();
  // The stored photos are the starting value only. A later change in the store does not reach a
  // page that is already open.
  const [photos, setPhotos] = useState(damagePictures);
  const [isPicking, setIsPicking] = useState(false);

  // Photos are told apart by file name, so every copy goes at once: from a.jpg, b.jpg and a.jpg,
  // deleting either a.jpg leaves b.jpg alone.
  const deletePhoto = (photo: IPickedPhoto) =>
    setPhotos((photos) => photos.filter(({ fileName }) => fileName !== photo.fileName));

  const goOn = () => {
    // Has to come before the page is left, since a page opened anew later starts from the store.
    useVehicleAndHousingStore.setIn(area, { damagePictures: photos });
    // NewDemand stores the title of the service as demandType, so this compares with a text the
    // customer sees. If that title changes, this has to change with it.
    if (demandType === 'MİNİ ONARIM') navigation.navigate('SuccessOrFail');
    else navigation.navigate('VehicleAndHousingProgressStack', { screen: 'DamageDate' });
  };

  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      <FlatList
        renderScrollComponent={(props) => <FadingScrollView {...props} />}
        data={[...photos, ADD] as const}
        numColumns={2}
        // The same photo can be there twice.
        keyExtractor={(_, position) => String(position)}
        renderItem={({ item }) =>
          item === ADD ? (
            <AddTile onPress={() => setIsPicking(true)} />
          ) : (
            <PhotoTile photo={item} onDelete={() => deletePhoto(item)} />
          )
        }
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.grid}
      />
      <FootButton
        isFixed
        innerText="Devam"
        disabled={photos.length >= FEWEST}
        missing={`Lütfen en az ${FEWEST} fotoğraf ekleyiniz.`}
        onPress={goOn}
      />
      <PhotoSheet
        isOpen={isPicking}
        title="Hasarlı bölgenin fotoğrafını paylaşın."
        takesSeveral
        onClose={() => setIsPicking(false)}
        onPick={(...picked) => setPhotos((photos) => [...photos, ...picked])}
      />
    </PageContainer>
  );
}

/**
 * The tile does not know its place in the list. The page binds the photo to the deletion.
 */
interface PhotoTileProps {
  photo: IPickedPhoto;
  onDelete: () => void;
}

/**
 * The picture fills the square, and the cross lies on top of it. The hitSlop makes the small cross
 * easier to press.
 */
const PhotoTile = ({ photo, onDelete }: PhotoTileProps) => (
  <View style={styles.tile}>
    <Image source={{ uri: photo.uri }} style={styles.photo} />
    <PressableOpacity
      aria-label="Fotoğrafı sil"
      hitSlop={12}
      onPress={onDelete}
      style={styles.cross}
    >
      <Icon name="Cross" size={20} color="white" strokeWidth={15} />
    </PressableOpacity>
  </View>
);

/**
 * Has the size of a photo tile and so fits the same grid. Its plus is the Cross icon, turned by 45
 * degrees in the styles.
 */
const AddTile = ({ onPress }: { onPress: () => void }) => (
  <PressableOpacity aria-label="Fotoğraf ekle" onPress={onPress} style={[styles.tile, styles.add]}>
    <View style={styles.plus}>
      <Icon name="Cross" size={48} color="#b4bac6" strokeWidth={5} />
    </View>
  </PressableOpacity>
);

/**
 * Two tiles of 47.5% leave 5% of the row between them. Three photos and the adding tile fill two
 * rows, and a tile alone in the last row stands at the left.
 */
const styles = StyleSheet.create({
  grid: { gap: 16, padding: 24 },
  row: { justifyContent: 'space-between' },
  tile: { width: '47.5%', aspectRatio: 1 },
  photo: { flex: 1, borderRadius: 12 },
  // Its dark ground shows the cross on a pale photo.
  cross: {
    position: 'absolute',
    top: 8,
    right: 8,
    padding: 4,
    borderRadius: 14,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: '#e4e6ee',
    borderRadius: 12,
  },
  plus: { transform: [{ rotate: '45deg' }] },
});
