/*
 * Frames the entry forms with a prompt and a save button. It holds no state: the form passed as
 * children belongs to the caller, who also says whether it is complete and what saving does.
 */
import type { PropsWithChildren } from 'react';
import { Prompt } from '../../../../Components/Prompt';
import { StepPage } from '../../../../Components/StepPage';
import { useIdentifier } from '../../../../Components/useIdentifier';

interface EntryPageProps extends PropsWithChildren {
  /** What is asked for, such as "IBAN". */
  description: string;
  isComplete: boolean;
  onSave: () => void;
}

export function EntryPage({ description, isComplete, onSave, children }: EntryPageProps) {
  const identify = useIdentifier();
  return (
    <StepPage {...identify('save')} button="KAYDET" canContinue={isComplete} onContinue={onSave}>
      <Prompt>Lütfen {description} bilgilerinizi giriniz.</Prompt>
      {children}
    </StepPage>
  );
}
