/*
 * Shows the navigation headers under each other, each at the top of a small navigator of its own.
 * The headers are built once, when the module loads, first with the bank's flag set and then
 * without it. Screen turns each set of options into a navigator with an empty page.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  HeaderWithBackTitle,
  HeaderWithBackTitleProfile,
} from '../../src/Components/Headers/HeaderWithBackTitle';
import { HeaderWithHamburger } from '../../src/Components/Headers/HeaderWithHamburger';
import { HeaderWithProgressArray } from '../../src/Components/Headers/HeaderWithProgressArray';
import { useUtilStore } from '../../src/stores';

const steps = ['Genel Bilgiler', 'Araç Bilgileri', 'Poliçe İşlemleri', 'Ödeme İşlemi'];

/** Each header is built for a customer of the insurer, or of the partner bank. */
const headersFor = (fromTulvarBank: boolean) => {
  // Has to come before the calls below, so that the header functions find the flag already set
  // when they run.
  useUtilStore.setState({ fromTulvarBank });
  return {
    home: HeaderWithHamburger({ showLogo: true, canShowSignIn: true }),
    title: HeaderWithHamburger({ title: 'Kasko Sigortası' }),
    back: HeaderWithBackTitle('Hasar İşlemleri ve Hizmetler'),
    profile: HeaderWithBackTitleProfile('Finansal Bilgiler'),
    steps: HeaderWithProgressArray('Kasko Sigortası', 1, steps),
  };
};

/**
 * The order matters: the second call leaves the flag at false, which is what anything reading the
 * store while rendering then finds.
 */
const ofBank = headersFor(true);
const headers = headersFor(false);

export const Headers = () => (
  <ScrollView>
    {Object.entries(headers).map(([name, options]) => (
      <Screen key={name} {...options} />
    ))}
    <Screen {...ofBank.back} />
    <Screen {...ofBank.steps} />
  </ScrollView>
);

const Stack = createStackNavigator();

/**
 * Each header gets its own container, so the navigators share no state. They leave the document's
 * title alone, as several at once would compete for it.
 */
const Screen = (options: StackNavigationOptions) => (
  <View style={styles.screen}>
    <NavigationContainer documentTitle={{ enabled: false }}>
      <Stack.Navigator screenOptions={options}>
        <Stack.Screen name="Screen" component={View} />
      </Stack.Navigator>
    </NavigationContainer>
  </View>
);

const styles = StyleSheet.create({ screen: { height: 175 } });
