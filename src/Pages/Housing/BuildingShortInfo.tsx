/*
 * Asks for the year and the number of floors of a building, so that its earthquake insurance can
 * be bought before the housing policy. The two choices wait in the page's state. Going on writes
 * them into the earthquake application of the current area and hands their codes to buyDaskOfHome,
 * together with the route's parameters and the navigation. The offer number on the page comes from
 * those same parameters. If the lists cannot be read, a notice takes the place of the fields.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceField } from '../../Components/ChoiceField';
import { Icon } from '../../Components/Icon';
import { Picture } from '../../Components/Picture';
import { NOT_READ, ReadingNotice } from '../../Components/ReadingNotice';
import { Text } from '../../Components/Text';
import { useReading } from '../../Components/useReading';
import type { HousingRoutes } from '../../navigation/routes/housing';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import type { IChoice } from '../../services/address';
import { getBuildingInfo } from '../../services/daskOperation';
import { useDaskStore } from '../../stores';
import { awaited, useArea } from '../../stores/areas';
import { CommonStyles, useColors } from '../../theme';
import { buyDaskOfHome } from './daskOfHome';

/** All that is left to ask when a home needs an earthquake insurance before its own. */
export function BuildingShortInfo({
  navigation,
  route,
}: StackScreenProps<HousingRoutes, 'BuildingShortInfo'>) {
  const area = useArea();
  const { primary } = useColors();
  const lists = useReading(() => awaited(getBuildingInfo, area));
  // The whole choice is kept, as its key is the code for the purchase and its value the text on
  // the screen. Undefined means not chosen yet.
  const [year, setYear] = useState<IChoice>();
  const [floors, setFloors] = useState<IChoice>();

  const goOn = () => {
    // Both must be chosen; the check also lets TypeScript treat them as present below.
    if (!year || !floors) return;
    // Holds the codes alone, since the object is both spread into the application and passed to
    // buyDaskOfHome. The texts are added for the store.
    const building = { constructionDates: year.key, constractionFloor: floors.key };
    useDaskStore.setIn(area, {
      ...building,
      constructionDateText: year.value,
      constractionFloorText: floors.value,
    });
    // Comes after the update, so the application already holds the building when the purchase
    // begins.
    return buyDaskOfHome(area, building, route.params, navigation);
  };

  return (
    <PurchaseStep
      control="continue"
      canContinue={Boolean(year && floors)}
      missing={lists.state === 'failed' ? NOT_READ : undefined}
      onContinue={goOn}
      picture={<Picture group="DaskAndHouse" name="illustration" style={styles.picture} />}
    >
      <View style={styles.card}>
        <Icon name="Info" size={28} color={primary} />
        <Text color="primary" style={styles.note}>
          Konut teklif numaranız oluşturuldu. Aşağıdaki bilgileri girerek dask poliçenizi satın
          alabilir, daha sonra konut poliçenize devam edebilirsiniz.
        </Text>
      </View>
      <Text typography="h3" color="darkGreyBlue" style={styles.offer}>
        Teklif No: {route.params.payment.summary.number}{' '}
      </Text>
      {lists.state === 'ready' && (
        <>
          <ChoiceField
            control="constructionYear"
            label="Bina İnşaat Yılı*"
            choices={lists.answer.BuildingYears}
            value={year?.value}
            onChoose={setYear}
          />
          <ChoiceField
            control="totalFloors"
            label="Bina Toplam Kat Sayısı*"
            choices={lists.answer.BuildingFloorSize}
            value={floors?.value}
            onChoose={setFloors}
          />
        </>
      )}
      {lists.state === 'failed' && <ReadingNotice of={lists} nothing="" />}
    </PurchaseStep>
  );
}

const styles = StyleSheet.create({
  card: {
    ...CommonStyles.card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 8,
    padding: 16,
  },
  note: { flex: 1 },
  offer: { marginTop: 20 },
  picture: { width: 226, height: 109 },
});
