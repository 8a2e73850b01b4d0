/*
 * Asks for a city and a county, looks up the agencies there and hands them to ChooseAgency as
 * route params. The agencies found are not put in the store: they travel in the params, and the
 * customer's pick is saved by the next screen.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { Picture } from '../../Components/Picture';
import { Text } from '../../Components/Text';
import { MISSING, type Rules, useForm } from '../../Components/useForm';
import { AlertController } from '../../controllers/overlayControllers';
import { heard } from '../../navigation/heard';
import type { PhoneRoutes } from '../../navigation/routes/phone';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { noTown, type Town, TownFields } from '../../Purchase/TownFields';
import { getAgencyByCityCodeAndCountyCode } from '../../services/agency';
import { NO_AGENCY } from './agencies';

/**
 * A field is missing as long as its code is empty; a rule that yields false has no complaint. Both
 * must pass before the request, which needs the two codes.
 */
const rules: Rules<Town> = {
  city: ({ city }) => !city.code && MISSING,
  county: ({ county }) => !county.code && MISSING,
};

/** Finds the agencies of a town for a customer who wants none of those that he knows. */
export function ChooseDifferentAgency({
  navigation,
}: StackScreenProps<PhoneRoutes, 'ChooseDifferentAgency'>) {
  const form = useForm(rules, () => noTown);

  const fillAgencyList = async () => {
    // Taken before the request, so the city handed on at the end is the one that was searched,
    // even if the form changes meanwhile.
    const { city, county } = form.now();
    const found = await heard(() =>
      getAgencyByCityCodeAndCountyCode({ cityCode: city.code, countyCode: county.code }),
    );
    // Ends here without an answer. An empty list is truthy and passes on to the next check.
    if (!found) return;
    // The warning does not stop the flow: ChooseAgency still opens with the empty list and shows
    // the same NO_AGENCY text in place of cards.
    if (found.length === 0) new AlertController().warning('Uyarı.', NO_AGENCY);
    const agencies = found.map(({ agencyCode, agencyName }) => ({
      extCode: agencyCode,
      value: agencyName,
    }));
    // cityChosen makes ChooseAgency offer this list with a search field. The agencies were renamed
    // to extCode and value because its cards and the store use that pair.
    navigation.navigate('ChooseAgency', {
      onlyOne: false,
      cityChosen: true,
      city: city.code,
      agencies,
    });
  };

  return (
    <PurchaseStep
      canContinue={form.isValid}
      onContinue={fillAgencyList}
      picture={<Picture group="Dravo" name="illustration" />}
    >
      <Text role="heading" typography="h2" color="darkGreyBlue">
        Acente Bilgileri
      </Text>
      <TownFields
        {...form.values}
        controls={{ city: 'city', county: 'county' }}
        hints={{ city: 'İl seçiniz', county: 'İlçe seçiniz' }}
        onChange={form.set}
      />
      <Text typography="text14" color="blueGrey" style={styles.note}>
        Düzenlendiğiniz poliçe acentemiz aracılığı ile düzenlenmekte olup, kapsam ve hizmetler
        açısından diğer kanallardan düzenlenen poliçeler ile aynı özelliklere sahiptir. Poliçe ile
        ilgili taleplerinizi acentenize veya doğrudan şirketimize iletebilirsiniz.
      </Text>
    </PurchaseStep>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: 20 },
});
