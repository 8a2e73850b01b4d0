import { useState } from 'react';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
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
    <TextInputHoveringLabel
      {...identify('claimLine')}
      inputType="searchable"
      label="Hasar Konusu"
      searchableInputPlaceHolder="Seçiniz"
      placeHolder="Ara"
      data={lines.map((choice, position) => ({
        key: String(position),
        value: nameOf(choice),
        line: choice,
      }))}
      value={line ? nameOf(line) : ''}
      // Two lines may read the same.
      onChangeText={() => undefined}
      onChangeData={(choice) => onChoose(choice.line)}
    />
  );
}

const nameOf = ({ cover, fullName }: IClaimLine) => `${cover} - ${fullName}`;

/** The first line stands for the claim until the customer chooses another. */
export function useClaimLine({ lineDetails }: IClaimStatus) {
  const lines = lineDetails ?? [];
  const [line, onChoose] = useState(lines[0]);
  return { lines, line, onChoose };
}
