/*
 * Shows the birth data as fixed fields and lets the customer choose a profession in two steps, the
 * group first and then an occupation within it. The stored text is split into names, the names are
 * matched with the groups read from the service, and the group's code fetches the occupations.
 * Saving joins the two names again and reloads the contact, so the page then compares his choice
 * with the new record.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { choicesOf, NamedChoiceField } from '../../../Components/ChoiceField';
import { KnownField } from '../../../Components/KnownField';
import { StepPage } from '../../../Components/StepPage';
import { Text } from '../../../Components/Text';
import { useIdentifier } from '../../../Components/useIdentifier';
import { useReading } from '../../../Components/useReading';
import { fireBaseController } from '../../../controllers/fireBaseController';
import { done } from '../../../navigation/heard';
import {
  getProfessionGroups,
  getProfessionsByGroup,
  reloadContact,
  saveContactProfession,
} from '../../../services/profile';
import { type IExtCodeRef, useContact } from '../../../stores';
import { SuccessModal } from '../SuccessModal';
import { storedProfession } from './storedProfession';

/**
 * What he has picked on this page. It stays undefined until he does, and the fields show the
 * record until then.
 */
interface Choice {
  group: IExtCodeRef;
  /** Still to come after another group has been chosen. */
  occupation?: IExtCodeRef;
}

/** When and where the customer was born, and what he does for a living. */
export function PersonalInfoPage() {
  const identify = useIdentifier();
  const { tckn, dateOfBirth, cityOfBirth, vlmProfession } = useContact();
  const [choice, setChoice] = useState<Choice>();
  const [isSaved, setIsSaved] = useState(false);

  const stored = storedProfession(vlmProfession);
  const groups = useReading(getProfessionGroups);
  // His own choice goes first. Otherwise the stored group is found by its trimmed name, because
  // the record holds no code for the group. It is undefined while the groups are still loading or
  // when none has that name.
  const group = choice?.group ?? groups.answer?.find(({ value }) => value.trim() === stored.group);
  // Without a group there is nothing to ask for, and the list is empty.
  const occupations = useReading(
    async () => (group ? getProfessionsByGroup(group.extCode) : []),
    group?.extCode,
  );

  const occupation = choice?.occupation;
  // Needs a chosen occupation, so a new group alone does not count. With 'Eğitim - Öğretmen' on
  // record, choosing 'Sağlık' and 'Doktor' is a change; choosing 'Öğretmen' again under 'Eğitim'
  // is not.
  const isChanged =
    occupation !== undefined &&
    (choice?.group.value.trim() !== stored.group || occupation.value.trim() !== stored.occupation);

  /** The insurer takes the profession only of somebody whose birth it knows of. */
  const isBirthKnown = Boolean(dateOfBirth && cityOfBirth);

  const updateContactProfession = async () => {
    // Past this line both are defined, for the type checker too.
    if (!group || !occupation) return;
    const { extCode } = occupation;
    // The dash is what storedProfession splits by, so 'Sağlık' and 'Doktor' are sent as 'Sağlık -
    // Doktor' and can be read back as two names.
    const value = `${group.value} - ${occupation.value}`;
    // The contact is reloaded after the saving, since the earlier order would fetch the old
    // profession. The event is logged only when both have succeeded.
    const isDone = await done(async () => {
      await saveContactProfession({ tckn, extCode, value });
      await reloadContact(tckn);
      fireBaseController().logEvents('profile_info_update', {});
    });
    if (isDone) setIsSaved(true);
  };

  return (
    <StepPage
      {...identify('updateButton')}
      button="Güncelle"
      canContinue={isChanged && isBirthKnown}
      missing={isChanged ? '' : 'Henüz bir değişiklik yapmadınız.'}
      onContinue={updateContactProfession}
    >
      <Text typography="h1Small" color="darkGreyBlue" role="heading">
        Kişisel Bilgiler
      </Text>
      <KnownField
        {...identify('birthDate')}
        label="Doğum Tarihi"
        inputType="dateTimePicker"
        value={dateOfBirth}
      />
      <KnownField {...identify('birthPlace')} label="Doğum Yeri" value={cityOfBirth} />
      <NamedChoiceField
        {...identify('occupationGroup')}
        label="Meslek Grubu"
        {...choicesOf(groups)}
        value={choice?.group.value ?? stored.group}
        onChoose={(chosen) => {
          // Choosing the same group again keeps the occupation. Another group starts a choice
          // without one, which empties the occupation field, as the old occupation belongs to the
          // former group.
          if (chosen.extCode !== group?.extCode) setChoice({ group: chosen });
        }}
      />
      <NamedChoiceField
        {...identify('occupation')}
        label="Meslek"
        {...choicesOf(occupations)}
        value={choice ? (occupation?.value ?? '') : stored.occupation}
        onChoose={(chosen) => group && setChoice({ group, occupation: chosen })}
      />
      {isChanged && !isBirthKnown && (
        <Text role="alert" color="coral" style={styles.missing}>
          Doğum tarihiniz veya doğum yeriniz kayıtlarımızda bulunmadığı için mesleğiniz
          güncellenemez.
        </Text>
      )}
      <SuccessModal showSuccessModal={isSaved} setShowSuccessModal={setIsSaved} />
    </StepPage>
  );
}

const styles = StyleSheet.create({
  missing: { marginTop: 12, marginHorizontal: 10 },
});
