import { useEffect, useState } from 'react';
import { TextInputHoveringLabel } from '../Components/TextInputHoveringLabel';
import type { Form } from '../Components/useForm';
import { useIdentifier } from '../Components/useIdentifier';
import { unchanged } from '../services/client/lateAnswers';
import { getProfessionGroups, getProfessionsByGroup } from '../services/profile';
import type { IExtCodeRef } from '../stores';
import { TO_FILL_IN } from './identity';
import type { UserFields } from './userFields';

interface OccupationFieldsProps {
  form: Form<UserFields>;
  isUsable: boolean;
}

/** What the customer does for a living: first the group, then the occupation within it. */
export function OccupationFields({ form, isUsable }: OccupationFieldsProps) {
  const identify = useIdentifier();
  const [groups, setGroups] = useState<IExtCodeRef[]>([]);
  const [occupations, setOccupations] = useState<IExtCodeRef[]>([]);

  useEffect(() => {
    if (isUsable) getProfessionGroups().then(setGroups, nothing);
  }, [isUsable]);

  const openGroup = (group: IExtCodeRef) => {
    const isSameGroup = unchanged(() => form.now().occupationGroupValue);
    form.set({ occupationValue: TO_FILL_IN, occupationExtCode: '' });
    setOccupations([]);
    getProfessionsByGroup(group.extCode).then((found) => {
      if (isSameGroup()) setOccupations(found);
    }, nothing);
  };

  return (
    <>
      <TextInputHoveringLabel
        {...identify('occupationGroup')}
        inputType="searchable"
        label="Meslek Grubu"
        data={groups}
        {...form.field('occupationGroupValue')}
        onChangeData={openGroup}
        forceDisabled={!isUsable}
      />
      <TextInputHoveringLabel
        {...identify('occupation')}
        inputType="searchable"
        label="Meslek"
        data={occupations}
        {...form.field('occupationValue')}
        onChangeData={({ extCode }) => form.set({ occupationExtCode: extCode })}
        forceDisabled={!isUsable}
      />
    </>
  );
}

/** For a list that did not come: the customer has been told why, and may choose again. */
const nothing = () => undefined;
