/*
 * Shows the code and the cargo company with which the phone is handed in, and leads on to
 * AddressInfo. The code comes from the samples and the company from the settings; neither is asked
 * from a service here. The sentence is put together from nested texts, so that code and company
 * stand out. Its plain parts are quoted strings with their own spaces, because JSX drops blanks
 * next to line breaks.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { Picture } from '../../Components/Picture';
import { StepPage } from '../../Components/StepPage';
import { Text } from '../../Components/Text';
import type { PhoneDamageRoutes } from '../../navigation/routes/phoneDamage';
import { settings } from '../../settings';
import { sampleHandOverCode } from './samples';

/** What the customer says where he hands the parcel in. */
export const CargoNo = ({ navigation }: StackScreenProps<PhoneDamageRoutes, 'CargoNo'>) => (
  <StepPage onContinue={() => navigation.navigate('AddressInfo')}>
    <Picture group="PhoneDamageStack" name="cargoNo" style={styles.picture} />
    <Text role="heading" typography="h1Small" color="darkGreyBlue" center>
      Telefonunuzu Aşağıdaki Bilgilerle Teslim Edebilirsiniz!
    </Text>
    <Text color="blueGrey" center style={styles.text}>
      <Text typography="h2" color="darkGreyBlue">
        {sampleHandOverCode.cargo}
      </Text>
      {' kodu ile hasarlı telefonuzu konumunuza en yakın '}
      <Text typography="h2" color="darkGreyBlue">
        {`${settings.cargoCompany} Şubesine`}
      </Text>
      {
        ' teslim edebilirsiniz. En kısa sürede tamir işlemini gerçekleştirip telefonunuzu size teslim edeceğiz.'
      }
    </Text>
  </StepPage>
);

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginVertical: 24 },
  text: { marginTop: 20 },
});
