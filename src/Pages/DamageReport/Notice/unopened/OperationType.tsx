/*
 * Lets the customer choose between two kinds of operation and remembers the choice for the current
 * area. Both cards come from one list and lead to the same route, `NewDemand`; what differs is the
 * `isMip` flag that `choose` writes to the store before it navigates.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { ScrollPageContainer } from '../../../../Components/PageContainer';
import { Picture } from '../../../../Components/Picture';
import { PressableOpacity } from '../../../../Components/PressableOpacity';
import { Prompt } from '../../../../Components/Prompt';
import { Text } from '../../../../Components/Text';
import type { DamageReportRoutes } from '../../../../navigation/routes/damageReport';
import { useVehicleAndHousingStore } from '../../../../stores';
import { useArea } from '../../../../stores/areas';
import { CommonStyles } from '../../../../theme';

/**
 * Each title is also the React key of its card, so titles must stay distinct. `isMip` is the value
 * stored when the card is pressed.
 */
const operations = [
  {
    title: 'İhbar Oluştur',
    text: 'Yangın, Hırsızlık, Doğal Afet Hasarları, Cam Kırılması gibi hasarları ihbar edin.',
    isMip: false,
  },
  {
    title: 'Bildirim Yap',
    text: 'Çilingir Servisi, Kombi/ Klima Bakımı, Keldo gibi bildirimler oluşturun',
    isMip: true,
  },
];

/** Whether the customer reports a damage or asks for a service. */
export function OperationType({
  navigation,
}: StackScreenProps<DamageReportRoutes, 'OperationType'>) {
  // The area comes from a hook and so has to be read during render; `choose` then uses that value
  // when a card is pressed.
  const area = useArea();
  const choose = (isMip: boolean) => {
    // Written before navigating, so the choice is already in the store when `NewDemand` renders.
    useVehicleAndHousingStore.setIn(area, { isMip });
    navigation.navigate('NewDemand');
  };
  return (
    <ScrollPageContainer style={styles.page}>
      <Picture group="PhoneDamageStack" name="delivery" style={styles.picture} />
      <Prompt>Lütfen işlem tipini seçiniz.</Prompt>
      {operations.map(({ title, text, isMip }) => (
        <PressableOpacity key={title} onPress={() => choose(isMip)} style={styles.card}>
          <Text typography="h2" color="primary">
            {title}
          </Text>
          <Text color="blueGrey">{text}</Text>
        </PressableOpacity>
      ))}
    </ScrollPageContainer>
  );
}

/**
 * The negative margin moves the picture 24 points past the right edge of the content. In `card`,
 * the shared style is spread first so that the padding and gap given here win over it.
 */
const styles = StyleSheet.create({
  page: { gap: 20 },
  picture: { alignSelf: 'flex-end', marginRight: -24 },
  card: { ...CommonStyles.card, padding: 16, gap: 8 },
});
