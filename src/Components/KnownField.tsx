import { TextInputHoveringLabel } from './TextInputHoveringLabel';
import type { FieldProps } from './TextInputHoveringLabel/field.types';

interface KnownFieldProps
  extends Pick<
    FieldProps,
    'label' | 'inputType' | 'forceDisabled' | 'testID' | 'accessibilityLabel'
  > {
  value?: string | null;
}

/** Shows what the insurer knows already, in the look of the fields around it. */
export const KnownField = ({ value, ...field }: KnownFieldProps) => (
  <TextInputHoveringLabel
    {...field}
    value={value ?? ''}
    onChangeText={() => undefined}
    editable={false}
  />
);
