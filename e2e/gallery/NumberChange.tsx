import { NavigationContainer } from '@react-navigation/native';
import { Overlays } from '../../src/Components/Overlays';
import AuthStack from '../../src/Pages/SignIn';

const request = {
  name: 'SecurityLevel',
  params: { tckn: '11111111110', phoneNumber: '5309999999' },
};

/** The request for another phone number, which no other screen opens. */
export const NumberChange = () => (
  <>
    <NavigationContainer initialState={{ routes: [request] }} documentTitle={{ enabled: false }}>
      <AuthStack />
    </NavigationContainer>
    <Overlays />
  </>
);
