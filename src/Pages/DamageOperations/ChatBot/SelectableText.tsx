import { Platform, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text, TextInput } from '../../../Components/Text';

interface SelectableTextProps {
  children: string;
  style?: StyleProp<TextStyle>;
}

/** Parts of it can be copied. An iPhone would copy a text only as a whole, but for that of a field. */
export const SelectableText = ({ children, style }: SelectableTextProps) =>
  Platform.OS === 'ios' ? (
    <TextInput
      value={children}
      editable={false}
      multiline
      scrollEnabled={false}
      style={[styles.field, style]}
    />
  ) : (
    <Text selectable style={style}>
      {children}
    </Text>
  );

const styles = StyleSheet.create({ field: { paddingTop: 0 } });
