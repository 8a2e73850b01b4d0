import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CallCenterModal } from '../../Components/CallCenterModal';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Prompt } from '../../Components/Prompt';
import { StepPage } from '../../Components/StepPage';
import { Text } from '../../Components/Text';
import { MISSING, useForm } from '../../Components/useForm';
import type { PhoneDamageRoutes } from '../../navigation/routes/phoneDamage';
import { useDamagePhoneStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { CommonStyles, useColors } from '../../theme';
import { userSchema } from './contactRules';
import { SummaryCard } from './SummaryCard';
import { SummaryFields } from './SummaryFields';

/**
 * Serves both as the hint for `StepPage` and as the text of the link that opens the fields.
 */
const MISSING_FIELDS = 'Lütfen eksik bilgileri giriniz.';

/** What the customer has entered about his damaged phone, to be checked once more. */
export function InfoSummary({ navigation }: StackScreenProps<PhoneDamageRoutes, 'InfoSummary'>) {
  const area = useArea();
  const { primary } = useColors();
  const stored = useDamagePhoneStore();
  const { outOfIstanbul } = stored;
  const [isEditing, setIsEditing] = useState(false);
  const [isCalling, setIsCalling] = useState(false);
  // Each added rule gives `MISSING` for an empty value and false for a filled one. Date and time
  // count only for the courier: with `outOfIstanbul` true their rules give false even when both
  // are empty, since a parcel has no appointment.
  const form = useForm(
    {
      ...userSchema,
      city: ({ city }) => !city && MISSING,
      county: ({ county }) => !county && MISSING,
      address: ({ address }) => !address && MISSING,
      date: ({ date }) => !outOfIstanbul && !date && MISSING,
      time: ({ time }) => !outOfIstanbul && !time && MISSING,
    },
    () => {
      // The store says `secondPhoneNumber` where the rules say `tlfn`, so the name is changed here
      // and changed back in `save`.
      const { email, secondPhoneNumber: tlfn, city, county, address, date, time } = stored;
      return { email, tlfn, city, county, address, date, time };
    },
  );

  const edit = () => setIsEditing(true);
  // The rest of the values keep their names and go in as they are. They are stored before editing
  // ends, because the card then shows the stored answers again.
  const save = () => {
    const { tlfn, ...values } = form.values;
    useDamagePhoneStore.setIn(area, { ...values, secondPhoneNumber: tlfn });
    setIsEditing(false);
  };

  return (
    <StepPage
      button={isEditing ? 'Kaydet' : 'Onayla'}
      canContinue={form.isValid}
      missing={MISSING_FIELDS}
      onContinue={isEditing ? save : () => navigation.getParent()?.navigate('TodoList')}
    >
      <PressableOpacity onPress={() => setIsCalling(true)} style={styles.call}>
        <Icon name="Phone" size={20} color={primary} strokeWidth={10} />
        <Text typography="h3" color="primary">
          Müşteri Temsilcisiyle Görüşmek İstiyorum
        </Text>
      </PressableOpacity>
      {!isEditing && <Prompt>Lütfen bilgilerinizi kontrol ediniz.</Prompt>}
      <SummaryCard isEditing={isEditing} onEdit={edit} />
      {!isEditing && !form.isValid && (
        // Whoever has his phone sent home has not entered an address yet.
        <PressableOpacity onPress={edit} style={styles.missing}>
          <Text typography="h3" color="primary" center>
            {MISSING_FIELDS}
          </Text>
        </PressableOpacity>
      )}
      {isEditing && <SummaryFields form={form} />}
      <CallCenterModal isCounted={false} visible={isCalling} setIsVisible={setIsCalling} />
    </StepPage>
  );
}

/**
 * `borderRadius` stands after the spread, so that the rounder corners win over those of the common
 * card.
 */
const styles = StyleSheet.create({
  call: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginVertical: 16,
    padding: 12,
    ...CommonStyles.card,
    borderRadius: 24,
  },
  missing: { marginTop: 16, padding: 8 },
});
