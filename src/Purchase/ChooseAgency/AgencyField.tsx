import { ChoiceField } from '../../Components/ChoiceField';
import type { IChoice } from '../../services/address';
import type { IAgency } from '../../stores';

interface AgencyFieldProps {
  /** The agencies by their numbers. */
  choices: IChoice[];
  loading?: boolean;
  /** For agencies that could not be read. */
  askAgain?: () => void;
  agency?: IAgency;
  onPick: (agency?: IAgency) => void;
}

/** Shows only names, so the first agency of a name stands for all of them. */
export function AgencyField({ choices, agency, onPick, ...list }: AgencyFieldProps) {
  const pick = (name: string) => {
    const first = choices.find(({ value }) => value === name);
    onPick(first && { agencyName: name, agencyNumber: first.key });
  };
  return (
    <ChoiceField
      control="agency"
      label="Acente"
      {...list}
      choices={choices}
      value={agency?.agencyName}
      onChoose={({ value }) => pick(value)}
    />
  );
}
