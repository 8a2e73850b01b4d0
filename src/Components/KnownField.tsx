import { TextInputHoveringLabel } from './TextInputHoveringLabel';
import type { FieldProps } from './TextInputHoveringLabel/field.types';

interface KnownFieldProps
  extends Pick<FieldProps, 'label' | 'inputType' | 'testID' | 'accessibilityLabel'> {
  value?: string | null;
}

/** Shows what the insurer knows already, among the fields around it. */
export const KnownField = ({ value, ...field }: KnownFieldProps) => (
  <TextInputHoveringLabel
    {...field}
    value={value ?? ''}
    onChangeText={() => undefined}
    editable={false}
  />
);
