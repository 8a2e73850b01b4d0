/*
 * Shows three introductory slides in a pager, with a row of dots and a button below. The page
 * number held here ties them together: swiping reports a new number, the button raises it by one,
 * and both the active dot and the label of the button are derived from it. On the last slide the
 * button leads to the purchase form, as the close button does from every slide.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { Fragment, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { FootButton } from '../../Components/FootButton';
import { CloseButton } from '../../Components/Overlays/CloseButton';
import { Picture } from '../../Components/Picture';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import type { TarvoCascoRoutes } from '../../navigation/routes/tarvoCasco';
import { Pager } from '../../platform/pager';
import { settings } from '../../settings';
import { GlobalFonts, type PictureName } from '../../theme';

interface Slide {
  picture: PictureName<'tarvoCasco'>;
  header: string;
  /** Every second part is bold. */
  text: string[];
}

/**
 * The header also serves as the React key of the slide and of its dot, so no two slides may share
 * one. The parts of a text are joined as they stand, so the blank between two parts has to be
 * written at the end of the former.
 */
const slides: Slide[] = [
  {
    picture: 'whatItIs',
    header: 'TARVO KASKO NEDİR?',
    text: [
      'Tarvo kasko ile sürüş alışkanlıklarınıza özel olarak sigorta fiyatınız dinamik olarak belirlenir. Sürüş miktarınıza bağlı olarak ',
      'yılda %40’a kadar prim ',
      'avantajı elde edebilirsiniz.',
    ],
  },
  {
    picture: 'advantages',
    header: 'AVANTAJLARI',
    text: [
      'Tarvo Kasko, aracını az kullananların ihtiyaçlarına göre şekillendirilmiş, geniş kapsamlı bir sigorta ürünüdür. Müşterilerimizin kaliteli hizmetlerden daha uygun fiyatlara yararlanabilmesi için tasarlanmıştır. Her ay aracınızın kadran fotoğrafını paylaşarak kilometre bilginizi teyit ederek 500 km’yi aşmadığınız aylar için fiyat avantajı sağlayabilmenize olanak tanır.',
    ],
  },
  {
    picture: 'fuel',
    header: 'PARA PUAN DÖNÜŞTÜRME',
    text: [
      "Her ay, aracınızın 500 kilometre sınırını aşmadan sürüş bilgilerinizi bizimle paylaşırsanız, cüzdanınıza Para Puan'lar birikecek. Bu birikmiş Para Puan'larınızı istediğiniz ",
      `${settings.fuelStations} akaryakıt istasyonlarında `,
      'özgürce harcayabilirsiniz.',
    ],
  },
];

/**
 * With three slides this is 2, counted from 0 like the page number. It follows the list, so a
 * slide can be added without touching the button.
 */
const LAST = slides.length - 1;

/** Says what the usage-based casco is before it is bought. */
export function TarvoCascoCarousal({
  navigation,
}: StackScreenProps<TarvoCascoRoutes, 'TarvoCascoCarousal'>) {
  const identify = useProductIdentifier();
  // The pager is controlled: it gets this number and hands back a new one through onPage. Keep
  // both directions, or the dots and the button will disagree with the slide in view.
  const [page, setPage] = useState(0);
  const { width } = useWindowDimensions();
  // Skipping the slides goes forward to the purchase form, and not back to where the customer came
  // from.
  const buy = () => navigation.navigate('TarvoCascoInsurance');

  return (
    <SafeAreaView style={styles.page}>
      <Pager page={page} onPage={setPage} isWithinPage>
        {slides.map(({ picture, header, text }) => (
          <ScrollView key={header} contentContainerStyle={styles.slide}>
            <Picture group="tarvoCasco" name={picture} style={styles.picture} />
            <Text role="heading" center style={styles.header}>
              {header}
            </Text>
            <View style={styles.line} />
            <Text typography="text14" center style={styles.text}>
              {text.map(everySecondBold)}
            </Text>
          </ScrollView>
        ))}
      </Pager>
      <CloseButton {...identify('skip')} onPress={buy} style={styles.close} />
      <View style={styles.dots}>
        {slides.map(({ header }, position) => (
          <View key={header} style={[styles.dot, position === page && styles.activeDot]} />
        ))}
      </View>
      <FootButton
        {...identify('continueButton')}
        isFixed
        innerText={page === LAST ? 'Satın Al' : 'Sonraki'}
        disabled
        width={(width * 2) / 3}
        onPress={() => (page === LAST ? buy() : setPage(page + 1))}
      />
    </SafeAreaView>
  );
}

/**
 * Positions count from 0, so even ones are plain and odd ones bold: of the three parts of the
 * first slide, only 'yılda %40’a kadar prim ' at position 1 stands out. The part itself is the
 * key, so the parts of one text must differ.
 */
const everySecondBold = (part: string, position: number): ReactNode =>
  position % 2 === 0 ? (
    <Fragment key={part}>{part}</Fragment>
  ) : (
    <Text key={part} typography="h3" color="darkGreyBlue">
      {part}
    </Text>
  );

/**
 * The close button is placed absolutely, so it lies over the slides and takes no room from the
 * column of pager, dots and foot button. The active dot changes only the colour, so the row does
 * not shift when the page turns.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundImage: 'linear-gradient(#cee7fb, #ffffff 49%)' },
  slide: { flexGrow: 1, alignItems: 'center', padding: 24, paddingTop: 72, gap: 20 },
  picture: { width: 264, height: 198 },
  header: { ...GlobalFonts.extraBold, fontSize: 24, lineHeight: 30, color: 'rgb(16, 153, 255)' },
  line: { width: 120, height: 2, borderRadius: 1, backgroundColor: '#cee7fb' },
  text: { lineHeight: 22, color: 'rgb(121, 126, 159)' },
  close: { position: 'absolute', top: 20, right: 20 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingVertical: 16 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: '#d9d9d9' },
  activeDot: { backgroundColor: '#1099ff' },
});
