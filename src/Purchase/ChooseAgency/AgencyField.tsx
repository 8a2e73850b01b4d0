import { ChoiceField } from '../../Components/ChoiceField';
import type { IAgency } from '../../stores';

interface AgencyFieldProps {
  agencies: IAgency[];
  agency?: IAgency;
  onPick: (agency?: IAgency) => void;
}

/** Shows only names, so the first agency of a name stands for all of them. */
export const AgencyField = ({ agencies, agency, onPick }: AgencyFieldProps) => (
  <ChoiceField
    control="agency"
    label="Acente"
    choices={agencies.map(({ agencyName, agencyNumber }) => ({
      key: agencyNumber,
      value: agencyName,
    }))}
    value={agency?.agencyName}
    onChoose={({ value }) => onPick(agencies.find(({ agencyName }) => agencyName === value))}
  />
);
