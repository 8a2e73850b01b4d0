import { ChoiceField, choicesOf } from '../../Components/ChoiceField';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { type Form, MISSING, type Rules } from '../../Components/useForm';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { useReading } from '../../Components/useReading';
import dayjs from '../../dayjs';
import { getPetTypes } from '../../services/pet';

/** The cat or dog to be insured. */
export interface PetFieldValues {
  petType: string;
  petName: string;
  /** "DD/MM/YYYY" */
  petDateOfBirth: string;
  petGender: string;
  petBreed: string;
  petColor: string;
  petChipNumber: string;
}

export const petFields = (): PetFieldValues => ({
  petType: '',
  petName: '',
  petDateOfBirth: '',
  petGender: '',
  petBreed: '',
  petColor: '',
  petChipNumber: '',
});

const CHIP_DIGITS = 15;

export const PetFieldSchema: Rules<PetFieldValues> = {
  petType: ({ petType }) => !petType && MISSING,
  petName: ({ petName }) => !petName && MISSING,
  petDateOfBirth: ({ petDateOfBirth }) => !petDateOfBirth && MISSING,
  petGender: ({ petGender }) => !petGender && MISSING,
  petBreed: ({ petBreed }) => !petBreed && MISSING,
  petColor: ({ petColor }) => petColor.length < 2 && 'Geçersiz renk',
  petChipNumber: ({ petChipNumber }) =>
    petChipNumber.length !== CHIP_DIGITS && `Çip numarası ${CHIP_DIGITS} hanelidir`,
};

/** The insurer's codes for cats and dogs. */
export const petTypeCodes: Record<string, string> = { Kedi: '20000000', Köpek: '20000001' };
export const petGenderCodes: Record<string, string> = { Dişi: '2000001', Erkek: '2000000' };

const asChoices = (names: string[]) => names.map((value) => ({ value }));
const types = asChoices(Object.keys(petTypeCodes));
const genders = asChoices(Object.keys(petGenderCodes));

const LONGEST_NAME = 20;

/** Younger and older ones are not insured. */
const ages = () => ({
  minDateValue: dayjs().subtract(10, 'year').toDate(),
  maxDateValue: dayjs().subtract(6, 'month').toDate(),
});

export function PetFields({ form }: { form: Form<PetFieldValues> }) {
  const identify = useProductIdentifier();
  const { petType, petGender, petBreed } = form.values;
  const breeds = useReading(() => readBreeds(petType), petType);

  const chooseType = (chosen: string) => {
    form.set({ petType: chosen, petBreed: '' });
    if (chosen === petType) breeds.again();
  };

  return (
    <>
      <ChoiceField
        control="petType"
        label="Türü*"
        choices={types}
        value={petType}
        onChoose={({ value }) => chooseType(value)}
      />
      <TextInputHoveringLabel
        {...identify('petName')}
        label="Adı*"
        {...form.field('petName')}
        maxLength={LONGEST_NAME}
      />
      <TextInputHoveringLabel
        {...identify('petDateOfBirth')}
        inputType="dateTimePicker"
        label="Doğum Tarihi*"
        {...form.field('petDateOfBirth')}
        {...ages()}
      />
      <ChoiceField
        control="petGender"
        label="Cinsiyet*"
        choices={genders}
        value={petGender}
        onChoose={({ value }) => form.set({ petGender: value })}
      />
      <ChoiceField
        control="petBreed"
        label="Cins*"
        {...choicesOf(breeds)}
        value={petBreed}
        onChoose={({ value }) => form.set({ petBreed: value })}
      />
      <TextInputHoveringLabel
        {...identify('petColor')}
        label="Renk*"
        {...form.field('petColor')}
        maxLength={LONGEST_NAME}
      />
      <TextInputHoveringLabel
        {...identify('petChipNumber')}
        label="Çip Numarası*"
        {...form.field('petChipNumber')}
        inputType="digits"
        maxLength={CHIP_DIGITS}
      />
    </>
  );
}

async function readBreeds(petType: string) {
  const code = petTypeCodes[petType];
  return code ? asChoices(await getPetTypes(code)) : [];
}
