/*
 * Offers two dependent choices, where the list of occupations is read for the group that the form
 * holds. Choosing a group also resets the occupation and its code in the same `form.set`, so an
 * occupation of the former group cannot stay behind under the new one.
 */
import { choicesOf, NamedChoiceField } from '../Components/ChoiceField';
import type { Form } from '../Components/useForm';
import { useIdentifier } from '../Components/useIdentifier';
import { useReading } from '../Components/useReading';
import { getProfessionGroups, getProfessionsByGroup } from '../services/profile';
import { TO_FILL_IN } from './identity';
import type { UserFields } from './userFields';

interface OccupationFieldsProps {
  form: Form<UserFields>;
  isUsable: boolean;
}

/** What the customer does for a living: first the group, then the occupation within it. */
export function OccupationFields({ form, isUsable }: OccupationFieldsProps) {
  const identify = useIdentifier();
  const { occupationGroupValue, occupationValue } = form.values;
  // Until the fields are usable the reading yields an empty list without calling the service. The
  // second argument changes along with `isUsable`.
  const groups = useReading(
    async () => (isUsable ? getProfessionGroups() : []),
    isUsable ? 'usable' : '',
  );
  // Undefined while the groups have no answer or none matches the form's value. The occupations
  // are then an empty list.
  const group = groups.answer?.find(({ value }) => value === occupationGroupValue);
  // The service is asked by the group's `extCode`, whereas the form keeps its `value`; the two are
  // not interchangeable.
  const occupations = useReading(
    async () => (group ? getProfessionsByGroup(group.extCode) : []),
    group?.extCode,
  );

  return (
    <>
      <NamedChoiceField
        {...identify('occupationGroup')}
        label="Meslek Grubu"
        {...choicesOf(groups)}
        value={occupationGroupValue}
        error={form.fault('occupationGroupValue')}
        disabled={!isUsable}
        onChoose={({ value }) =>
          form.set({
            occupationGroupValue: value,
            occupationValue: TO_FILL_IN,
            occupationExtCode: '',
          })
        }
      />
      <NamedChoiceField
        {...identify('occupation')}
        label="Meslek"
        {...choicesOf(occupations)}
        value={occupationValue}
        error={form.fault('occupationValue')}
        disabled={!isUsable}
        onChoose={({ value, extCode }) =>
          form.set({ occupationValue: value, occupationExtCode: extCode })
        }
      />
    </>
  );
}
