import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { Note } from '../../Components/Note';
import { Text } from '../../Components/Text';
import { useForm } from '../../Components/useForm';
import { dayForInsurer } from '../../dayjs';
import { heard } from '../../navigation/heard';
import type { PetRoutes } from '../../navigation/routes/pet';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { calculatePremium } from '../../services/pet';
import { buyer, type PetDetails as Pet, useTempPetStore } from '../../stores';
import { type Area, useArea } from '../../stores/areas';
import {
  PetFieldSchema,
  PetFields,
  type PetFieldValues,
  petFields,
  petGenderCodes,
  petTypeCodes,
} from './PetFields';

/** Which cat or dog is to be insured. The insurer then names the price of each plan. */
export function PetDetails({ navigation }: StackScreenProps<PetRoutes, 'PetDetails'>) {
  const area = useArea();
  const form = useForm(PetFieldSchema, petFields);

  const goOn = async () => {
    const pet = petIn(area, form.now());
    const { hasPetCard, setPetDetails, setPremiums } = useTempPetStore.in(area);
    const premiums = await heard(() =>
      calculatePremium({
        _ICalculatePremiumRequest: {
          ...pet,
          petCardExists: hasPetCard,
          renewal: false,
          plan: 0,
        },
      }),
    );
    if (!premiums) return;
    setPetDetails(pet);
    setPremiums(premiums);
    navigation.navigate('PetPacketOffers');
  };

  return (
    <PurchaseStep step="Evcil Hayvan Bilgileri" canContinue={form.isValid} onContinue={goOn}>
      <PetFields form={form} />
      <View style={styles.notes}>
        <Note>
          Sigorta yaptırabilmeniz için evcil hayvanınızın yaşının,{' '}
          <Text typography="h5" color="darkGreyBlue">
            6 ay ile 10 yaş
          </Text>{' '}
          arasında olması gerekmektedir.
        </Note>
        <Note>
          5199 sayılı Hayvanları Koruma Kanun ve bağlı olduğu yönetmelikler gereği Türkiye'de
          üretimi, satışı, beslenmesi yasaklanmış olan evcil hayvan cinsleri için teminat
          sağlanamamaktadır
        </Note>
      </View>
    </PurchaseStep>
  );
}

const petIn = (area: Area, fields: PetFieldValues): Pet => ({
  breed: fields.petBreed,
  chipNo: fields.petChipNumber,
  colour: fields.petColor,
  dateOfBirth: dayForInsurer(fields.petDateOfBirth),
  externalContactNumber: buyer(area).externalContactNumber,
  petGenderVORef: petGenderCodes[fields.petGender] ?? '',
  petName: fields.petName,
  petTypeVORef: petTypeCodes[fields.petType] ?? '',
});

const styles = StyleSheet.create({ notes: { gap: 16, marginTop: 24 } });
