/*
 * Explains, in a window with slides, the values that influence the premium. An introduction comes
 * first and a fixed list of values follows, each with a picture, a title and a text. Whether the
 * window is open is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { InfoWindow } from '../../Components/Overlays/InfoWindow';
import { Picture } from '../../Components/Picture';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';

/**
 * No state is kept here: the caller holds isOpen and hears through onClose that the window is to
 * be closed.
 */
interface PriceFactorsProps {
  isOpen: boolean;
  onClose: () => void;
}

/**
 * The const assertion keeps each picture a literal name instead of any string, so a misspelt one
 * can be caught by the type check. The titles serve as React keys and must differ.
 */
const values = [
  {
    title: 'Bina Bedeli Nedir?',
    text: 'Binanın güncel satın alma bedeli değil, aynı özellikteki yenisinin inşa edilme maliyetidir. Bu bedele arsa ve şerefiye bedelleri dahil edilmemelidir.',
    picture: 'homeIllustrationAlternative',
  },
  {
    title: 'Eşya Bedeli Nedir?',
    text: 'Mobilyalar, beyaz eşya, halı, perde, mutfak gereçleri, elektronik cihazlar, her türlü kişisel eşya, kıymetli halılar, antikalar, ziynet, takı vb. kıymetli eşya gibi konutta bulunan her türlü eşyanın yenisinin satın alma bedelidir.',
    picture: 'itemPrice',
  },
] as const;

/** Tells what the values are that the price of a home depends on. */
export function PriceFactors(window: PriceFactorsProps) {
  // The window in this function is the props object and hides the global of that name.
  const identify = useProductIdentifier();
  return (
    <InfoWindow
      {...window}
      slides
      identifier={identify('bonusModal')}
      close={identify('closeBonusModal')}
      title="Prime Etki Eden Değerler Nedir?"
    >
      <Text color="blueGrey">
        Hasar anında zararınızın tam olarak karşılanabilmesi için poliçenizdeki sigorta bedelleri
        evinizin ve eşyalarınızın değerlerine denk değerlerdir.
      </Text>
      {values.map(({ title, text, picture }) => (
        <View key={title} style={styles.value}>
          <Picture group="DaskAndHouse" name={picture} style={styles.picture} />
          <Text typography="h3" color="navyBlue">
            {title}
          </Text>
          <Text color="blueGrey">{text}</Text>
        </View>
      ))}
    </InfoWindow>
  );
}

const styles = StyleSheet.create({
  value: { gap: 8, marginTop: 20 },
  picture: { alignSelf: 'center', width: 120, height: 76 },
});
