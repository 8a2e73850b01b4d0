/*
 * Offers the kinds of accounts and cards as a menu and opens the entry page for the one pressed.
 * The chosen option travels on as route parameters, from which the later pages take their wording
 * and pick their form or list.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { MenuCard } from '../../../../Components/MenuCard';
import { ScrollPageContainer } from '../../../../Components/PageContainer';
import type {
  FinancalInformationsRoutes,
  IFinancalOption,
} from '../../../../navigation/routes/profile';

/**
 * The title is split off for the menu; the rest becomes the parameters, such as type "Debit" with
 * description "Banka Kartı".
 */
const options: (IFinancalOption & { title: string })[] = [
  { title: 'IBAN Bilgilerim', type: 'Iban', description: 'IBAN' },
  { title: 'Kredi Kartlarım', type: 'Credit', description: 'Kredi Kartı' },
  { title: 'Banka Kartlarım', type: 'Debit', description: 'Banka Kartı' },
];

/** What the customer can be paid to, or pay with. */
export const FinancalInformationsMainPage = ({
  navigation,
}: StackScreenProps<FinancalInformationsRoutes, 'FinancalInformationsMainPage'>) => (
  <ScrollPageContainer>
    <View style={styles.options}>
      {options.map(({ title, ...option }) => (
        <MenuCard
          key={title}
          control={option.type}
          title={title}
          onPress={() => navigation.navigate('AddNewFinancalOption', option)}
        />
      ))}
    </View>
  </ScrollPageContainer>
);

const styles = StyleSheet.create({ options: { gap: 14 } });
