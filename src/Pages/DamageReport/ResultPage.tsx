/*
 * Fixes the checkmark and logo of a success page, so that a caller such as `ExpertiseSuccess`
 * supplies just the wording and the way out.
 */
import { SuccessOrFailComponent } from '../../Components/SuccessOrFailComponent';

interface ResultPageProps {
  title: string;
  text: string;
  /** Leads to the previous screen, if missing. */
  onClose?: () => void;
}

export const ResultPage = ({ title, text, onClose }: ResultPageProps) => (
  <SuccessOrFailComponent
    iconName="Checkmark"
    iconSize={50}
    title={title}
    text={text}
    assetGroup="RequestCreated"
    assetName="logo"
    onCrossPress={onClose}
  />
);
