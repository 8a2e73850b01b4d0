/*
 * Lets the customer choose which line of a claim a tab is about. useClaimLine holds the choice and
 * returns just the props that ClaimLineField takes, so a tab can spread them. The position serves
 * as the key, since two lines may carry the same name.
 */
import { useState } from 'react';
import { NamedChoiceField } from '../../Components/ChoiceField';
import { useIdentifier } from '../../Components/useIdentifier';
import type { IClaimLine, IClaimStatus } from '../../services/claim';

interface ClaimLineFieldProps {
  lines: IClaimLine[];
  line?: IClaimLine;
  onChoose: (line: IClaimLine) => void;
}

/** Whose damage, and under which cover, a tab shows. */
export function ClaimLineField({ lines, line, onChoose }: ClaimLineFieldProps) {
  const identify = useIdentifier();
  return (
    <NamedChoiceField
      {...identify('claimLine')}
      label="Hasar Konusu"
      hint="Seçiniz"
      choices={lines.map((line, position) => ({
        key: String(position),
        value: nameOf(line),
        line,
      }))}
      value={line && nameOf(line)}
      onChoose={(choice) => onChoose(choice.line)}
    />
  );
}

/**
 * Empty parts are dropped before joining, so a line with only a cover shows no stray dash.
 */
const nameOf = ({ cover, fullName }: IClaimLine) => [cover, fullName].filter(Boolean).join(' - ');

/** The first line stands for the claim until the customer chooses another. */
export function useClaimLine({ lineDetails }: IClaimStatus) {
  // The first line is taken on the first render only, and later data does not reset the choice. A
  // claim without lines gives undefined.
  const [line, onChoose] = useState(lineDetails[0]);
  return { lines: lineDetails, line, onChoose };
}
