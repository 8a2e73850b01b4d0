import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';
import type { IPickerItem } from '../SearchableSelectPicker';
import type { Identifier } from '../useIdentifier';

/** What is not named here goes to the text field of the typed kinds. */
export interface FieldProps
  extends Omit<TextInputProps, 'style' | 'onFocus' | 'onBlur' | 'onChange'> {
  label: string;
  /**
   * "digits" holds no other signs, and at most `maxLength`. A "phone" holds the ten digits of a mobile
   * number, however that is typed or filled in.
   */
  inputType?:
    | 'classic'
    | 'digits'
    | 'phone'
    | 'searchable'
    | 'dateTimePicker'
    | 'textarea'
    | 'closable';
  /** Days are "DD/MM/YYYY", times "HH:mm". */
  value?: string;
  onChangeText: (text: string) => void;
  /** Shown as soon as the customer has left the field or filled it, unless it is empty. */
  error?: string;
  /** The page cannot go on with its value, though there is no error to show yet. */
  isIncomplete?: boolean;
  /** Shows the error while he is still typing, too. */
  isCheckedLive?: boolean;
  /**
   * Lists and dates cannot be opened then; typed fields have `editable` for that. The field is dimmed,
   * unless it shows a value that cannot be changed.
   */
  forceDisabled?: boolean;
  loading?: boolean;
  /** For "classic". */
  showArrow?: boolean;
  /** For "closable". */
  onClear?: () => void;
  /** For "dateTimePicker". */
  dateType?: 'date' | 'time';
  /** The day is one of birth: an empty field begins where most customers are born. */
  isBirthDate?: boolean;
  /** The day or time is turned to on wheels, even where the phone has a dialog of its own. */
  hasWheels?: boolean;
  dateFormat?: string;
  minDateValue?: Date;
  maxDateValue?: Date;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** For "searchable". */
export interface ListProps<Item extends IPickerItem> {
  data?: Item[];
  /** Told the whole chosen item, after `onChangeText`. */
  onChangeData?: (item: Item) => void;
  /** Takes the place of opening the list. */
  onTouch?: () => void;
  /** Stands in the field while it is empty. */
  searchableInputPlaceHolder?: string;
  /** Stands in the search box of the list. */
  placeHolder?: string;
  /** Of the list, where that is not named after its field. */
  list?: Identifier;
}
