/*
 * Lets the customer pick the agency that sells to him. The route params decide which list is
 * offered: the agencies of a chosen town, the app's own agency alone, or those drawn from his
 * stored agency and active policies. The choice is local until he continues, then goes to the
 * store and on to PolicyInfo. A customer without a stored dorvanAgency code also gets a way to
 * ChooseDifferentAgency, which comes back here with a town's list.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceCard } from '../../Components/ChoiceCard';
import { finds } from '../../Components/finds';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Prompt } from '../../Components/Prompt';
import { SearchField } from '../../Components/SearchField';
import { Text } from '../../Components/Text';
import { useOpeningCount } from '../../Components/useOpeningCount';
import type { PhoneRoutes } from '../../navigation/routes/phone';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { type IExtCodeRef, usePolicies, useTempPhoneStore } from '../../stores';
import { CommonStyles, useColors } from '../../theme';
import { customerAgencies, NO_AGENCY, ownAgency } from './agencies';

type ChooseAgencyProps = StackScreenProps<PhoneRoutes, 'ChooseAgency'>;

/** Who comes back with the agencies of another town has chosen none of them yet. */
export const ChooseAgency = (props: ChooseAgencyProps) => (
  <Agencies key={useOpeningCount(props.route.params)} {...props} />
);

/**
 * Holds the search text and the choice. The wrapper above gives it a key from the opening count,
 * and a changed key mounts it anew, which clears both.
 */
function Agencies({ navigation, route: { params } }: ChooseAgencyProps) {
  const { primary } = useColors();
  const { dorvanAgency, setCurrentAgency } = useTempPhoneStore();
  const { activePolicies } = usePolicies();
  const [search, setSearch] = useState('');
  const [chosen, setChosen] = useState<IExtCodeRef>();

  // cityChosen is tested first because only that variant of the params brings its own agencies,
  // and only that list is narrowed by the search text. The onlyOne flag matters just when no town
  // was chosen.
  const offered = params.cityChosen
    ? params.agencies.filter(({ value }) => finds(search, value))
    : params.onlyOne
      ? [ownAgency]
      : customerAgencies(dorvanAgency, activePolicies);

  const saveAgencyToStore = () => {
    // The button is already held back without a choice; this guard also narrows the type for the
    // setter.
    if (!chosen) return;
    // Stored before the navigation, since PolicyInfo reads the seller from the store and gets no
    // params.
    setCurrentAgency(chosen);
    navigation.navigate('PolicyInfo');
  };

  return (
    <PurchaseStep canContinue={chosen !== undefined} onContinue={saveAgencyToStore}>
      {params.cityChosen && (
        <SearchField
          value={search}
          onChangeText={(text) => {
            setSearch(text);
            // New text may filter out the chosen agency. Without this reset the customer could
            // continue with one that is no longer on the screen.
            setChosen(undefined);
          }}
          frameStyle={styles.search}
        />
      )}
      <Prompt>Lütfen aşağıdaki acentelerinizden devam etmek istediğinizi seçiniz.</Prompt>
      <View role="radiogroup" style={styles.agencies}>
        {offered.map((agency) => (
          <ChoiceCard
            key={agency.extCode}
            text={agency.value}
            borderWidth={agency.extCode === chosen?.extCode ? 6 : 1}
            onPress={() => setChosen(agency)}
          />
        ))}
        {offered.length === 0 && <Text color="blueGrey">{NO_AGENCY}</Text>}
      </View>
      {!dorvanAgency.extCode && (
        <PressableOpacity
          onPress={() => navigation.navigate('ChooseDifferentAgency')}
          style={[CommonStyles.choice, styles.other]}
        >
          <Text typography="h3" color="primary" style={styles.grow}>
            Farklı Bir Acente Seçmek İstiyorum
          </Text>
          <Icon name="Arrow-1-Right" size={20} color={primary} strokeWidth={12} />
        </PressableOpacity>
      )}
    </PurchaseStep>
  );
}

const styles = StyleSheet.create({
  search: { marginBottom: 20 },
  agencies: { gap: 12, marginTop: 16 },
  other: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12, padding: 16 },
  grow: { flex: 1 },
});
