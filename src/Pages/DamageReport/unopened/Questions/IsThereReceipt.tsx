/*
 * Asks whether there is a receipt and, if so, takes a photo of it. With a receipt the way leads to
 * 'ReceiptInfo', without one to 'CostOfDamage'. The page holds the answer, the photo and whether
 * the photo's bar has run through; the cards and the photo sheet only report back to it. Nothing
 * reaches the store until the customer continues.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Icon } from '../../../../Components/Icon';
import { Picture } from '../../../../Components/Picture';
import { PressableOpacity } from '../../../../Components/PressableOpacity';
import { StepPage } from '../../../../Components/StepPage';
import { Text } from '../../../../Components/Text';
import type { PickedPhoto } from '../../../../platform/imagePicker';
import { RunningBar } from '../../../../platform/runningBar';
import { useVehicleAndHousingStore } from '../../../../stores';
import { useArea } from '../../../../stores/areas';
import { CommonStyles, useColors } from '../../../../theme';
import { PhotoSheet } from '../PhotoSheet';
import { Question } from '../Question';
import { useWay } from './useDamage';

/**
 * Positions in the options given to `Question` below: 'Var' is 0 and 'Yok' is 1. Reordering the
 * options means changing these too.
 */
const THERE_IS = 0;
const THERE_IS_NONE = 1;
/** How long the bar beside a new photo runs. */
const BAR_TIME = 700;

/** A repair that has a receipt is paid by it, any other by what the customer claims. */
export function IsThereReceipt() {
  const area = useArea();
  const leadTo = useWay();
  // -1 matches no option, so at first no button is marked and neither the upload card nor the hint
  // about a missing photo appears.
  const [answer, setAnswer] = useState(-1);
  const [photo, setPhoto] = useState<PickedPhoto>();
  // Turns true when the bar beside the photo has run through. With the answer 'Var' this is what
  // lets the customer continue, so a photo picked a moment ago does not count yet.
  const [isFull, setIsFull] = useState(false);
  const [isPicking, setIsPicking] = useState(false);

  // Takes a new photo or, called with nothing, removes the present one. Either way `isFull` falls
  // back to false, or a removed photo would still let the customer continue.
  const hold = (photo?: PickedPhoto) => {
    setIsFull(false);
    setPhoto(photo);
  };

  const goOn = () => {
    // The photo stays in the state when the answer changes from 'Var' to 'Yok', so it is stored
    // only if the answer is still 'Var'. For 'Yok' the spread adds nothing and `isReceipt` is
    // stored as false alone.
    const isReceipt = answer === THERE_IS;
    useVehicleAndHousingStore.setIn(area, {
      isReceipt,
      ...(isReceipt && photo && { receiptPicture: { assets: [photo] } }),
    });
    leadTo(isReceipt ? 'ReceiptInfo' : 'CostOfDamage');
  };

  return (
    <StepPage
      canContinue={answer === THERE_IS_NONE || isFull}
      missing={answer === THERE_IS ? 'Lütfen faturanızın fotoğrafını ekleyiniz.' : undefined}
      onContinue={goOn}
      picture={!photo && <Picture group="VehicleAndHousingDamageStack" name="receipt" />}
    >
      <Question
        question="Faturanız var mı?"
        options={['Var', 'Yok']}
        selected={answer}
        onSelect={setAnswer}
      />
      {answer === THERE_IS && !photo && <UploadCard onPress={() => setIsPicking(true)} />}
      {photo && <PhotoCard photo={photo} onFull={() => setIsFull(true)} onRemove={() => hold()} />}
      <PhotoSheet
        isOpen={isPicking}
        title="Faturanızı yükleyebilirsiniz."
        onClose={() => setIsPicking(false)}
        onPick={hold}
      />
    </StepPage>
  );
}

function UploadCard({ onPress }: { onPress: () => void }) {
  const { primary } = useColors();
  return (
    <PressableOpacity onPress={onPress} style={styles.card}>
      <Icon name="Bookmark" size={24} color={primary} strokeWidth={10} />
      <View style={styles.texts}>
        <Text typography="h3" color="darkGreyBlue">
          Fotoğraf çek veya yükle
        </Text>
        <Text color="blueGrey">Faturanızın fotoğrafını yüklemek için tıklayınız.</Text>
      </View>
    </PressableOpacity>
  );
}

interface PhotoCardProps {
  photo: PickedPhoto;
  onFull: () => void;
  onRemove: () => void;
}

/**
 * Shows the photo with its name and the bar. The bar is keyed by the photo's uri, so a photo with
 * another uri gets a fresh bar that starts anew, and `onFull` then speaks for that photo.
 */
function PhotoCard({ photo, onFull, onRemove }: PhotoCardProps) {
  const { primary, darkGreyBlue } = useColors();
  return (
    <View style={styles.card}>
      <Image source={{ uri: photo.uri }} style={styles.thumbnail} />
      <View style={styles.texts}>
        <Text color="darkGreyBlue" numberOfLines={1}>
          {photo.fileName}
        </Text>
        <View style={styles.track}>
          <RunningBar
            key={photo.uri}
            duration={BAR_TIME}
            isPaused={false}
            color={primary}
            onFull={onFull}
          />
        </View>
      </View>
      <PressableOpacity aria-label="Fotoğrafı sil" hitSlop={12} onPress={onRemove}>
        <Icon name="Cross" size={20} color={darkGreyBlue} strokeWidth={12} />
      </PressableOpacity>
    </View>
  );
}

/**
 * The track cuts off what reaches past it, which gives the running bar the same rounded ends.
 */
const styles = StyleSheet.create({
  card: {
    ...CommonStyles.card,
    padding: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 20,
  },
  texts: { flex: 1, gap: 4 },
  thumbnail: { width: 30, height: 30, borderRadius: 4 },
  track: { height: 3, borderRadius: 2, overflow: 'hidden', backgroundColor: '#e4e6ee' },
});
