/*
 * Tries the searchable picker on a list of a thousand entries. The button opens it, and onDismiss
 * closes it again and writes the outcome above the button.
 */
import { useState } from 'react';
import { ScrollPageContainer } from '../../src/Components/PageContainer';
import { RadiusButton } from '../../src/Components/RadiusButton';
import {
  type IPickerItem,
  SearchableSelectPicker,
} from '../../src/Components/SearchableSelectPicker';
import { Text } from '../../src/Components/Text';

/**
 * Holds both the dotted and the dotless Turkish i, in capitals and small letters, which a plain
 * change of case mixes up.
 */
const cities = ['İzmir', 'Iğdır', 'IĞDIR MERKEZ', 'Diyarbakır', 'Şanlıurfa', 'Çanakkale'];

/**
 * Index 7 gives "Iğdır 8. Noter Mahallesi", as 7 % 6 is 1; it is verified, as are index 0 and 14.
 */
const thousand: IPickerItem[] = Array.from({ length: 1000 }, (_, index) => ({
  key: index,
  value: `${cities[index % cities.length]} ${index + 1}. Noter Mahallesi`,
  verified: index % 7 === 0,
}));

export function Picker() {
  const [isOpen, setIsOpen] = useState(false);
  const [answer, setAnswer] = useState('Henüz seçim yok');
  const [chosen, setChosen] = useState('');
  return (
    <ScrollPageContainer style={{ gap: 20 }}>
      <Text typography="h2" testID="answer">
        {answer}
      </Text>
      <RadiusButton
        disabled
        innerText="Mahalle seçin"
        onPress={() => setIsOpen(true)}
        testID="open"
      />
      <SearchableSelectPicker
        visible={isOpen}
        label="Mahalle"
        data={thousand}
        chosen={chosen}
        placeholder="Mahalle ara"
        testID="picker"
        onDismiss={(item, index) => {
          setIsOpen(false);
          // Closing without a choice passes no item, so the earlier choice stays while the answer
          // says "Vazgeçildi".
          setChosen(item?.value ?? chosen);
          setAnswer(item ? `${index}: ${item.value}` : 'Vazgeçildi');
        }}
      />
    </ScrollPageContainer>
  );
}
