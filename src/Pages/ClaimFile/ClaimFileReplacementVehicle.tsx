/*
 * Shows the replacement car granted for a claim and leads to the form for keeping it longer. The
 * outer component mounts ReplacementCar only once the tab has had focus, so a tab that is never
 * visited sends no request. ReplacementCar then reads the assistance details and takes a delivery
 * date as the sign that there is a car. With one it shows Terms, followed by either the extension
 * offer or a plain picture; without one it shows a notice.
 */
import { type NavigationProp, useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import { useFreshReading } from '../../Components/useFreshReading';
import { useIdentifier } from '../../Components/useIdentifier';
import { openForCustomer } from '../../journeys/links/openForCustomer';
import type { ClaimFileRoutes } from '../../navigation/routes/claimFile';
import { getClaimAssistanceDetails, type IClaimAssistance } from '../../services/claim';
import { useAuth } from '../../stores';
import { CommonStyles, useColors } from '../../theme';
import { Card } from './Card';
import { type ClaimKey, requestOf } from './claimKey';
import { TabNotice } from './TabNotice';
import { TabPage } from './TabPage';

/** The car that the customer drives while his own is under repair. It is asked for when he comes here. */
export function ClaimFileReplacementVehicle(file: ClaimKey) {
  const isFocused = useIsFocused();
  const [wasOpened, setWasOpened] = useState(isFocused);
  // State is set during rendering, which React allows for a component's own state as long as a
  // condition ends it. The check on wasOpened makes this happen once at most. Nothing sets the
  // flag back, so leaving the tab does not unmount the car.
  if (isFocused && !wasOpened) setWasOpened(true);
  return wasOpened && <ReplacementCar {...file} />;
}

function ReplacementCar(file: ClaimKey) {
  const identify = useIdentifier();
  const navigation = useNavigation<NavigationProp<ClaimFileRoutes>>();
  const car = useFreshReading(() => getClaimAssistanceDetails(requestOf(file)));

  const extend = () => {
    // One target serves both ways to the form: navigated to directly, or nested as the params of
    // its stack. The const assertion keeps the screen name a literal type, which typed navigation
    // needs.
    const form = {
      screen: 'ClaimFileReplacementVehicleExtendTime',
      params: { fileNumber: file.fileNumber },
    } as const;
    // The store is read at the moment of the press, not subscribed to, so a login that happened
    // after the last render still counts.
    if (useAuth.getState().isUserLoggedIn) navigation.navigate(form.screen, form.params);
    // A link has led him here. The request goes out in his name, which is not known yet.
    else openForCustomer('DamageOperationsStack', { screen: 'ClaimFileStack', params: form });
  };

  // This branch takes in a reading without an answer as well as an answer without a date. Past it
  // the answer is known to exist, and the code below relies on that.
  if (!car.answer?.deliveryDate) {
    return (
      <TabPage>
        <TabNotice of={car} nothing="Bu dosya için ikame araç bilgisi bulunmamaktadır." />
      </TabPage>
    );
  }
  return (
    <TabPage>
      <Terms car={car.answer} />
      {car.answer.availableForExtension ? (
        <Card>
          <View style={styles.offer}>
            <Picture group="claimFile" name="extendVehicleReplacementTime" />
            <Text typography="text14" style={styles.question}>
              İkame aracınızı daha uzun süre kullanmak için süre uzatabilirsiniz.
            </Text>
          </View>
          <RadiusButton
            {...identify('btnExtendVehicleTReplacementTime')}
            innerText="Süreyi Uzat"
            disabled
            width={280}
            onPress={extend}
          />
        </Card>
      ) : (
        <Picture group="claimFile" name="replacementVehicle" style={styles.picture} />
      )}
    </TabPage>
  );
}

/**
 * Gives the dates and the number of days as rows, with a band below them that opens the page of
 * conditions. It gets the answer as a prop and reads nothing itself.
 */
function Terms({ car }: { car: IClaimAssistance }) {
  const identify = useIdentifier();
  const navigation = useNavigation<NavigationProp<ClaimFileRoutes>>();
  const { primary } = useColors();
  return (
    <View style={CommonStyles.card}>
      <View style={styles.days}>
        <Text typography="h2" color="primary">
          İkame Araç Bilgileri
        </Text>
        <View style={CommonStyles.hr} />
        <Row label="İkame Araç Veriliş Tarihi:" value={car.deliveryDate} />
        <Row label="İkame Araç Verilen Gün Sayısı:" value={car.numOfReqDay} />
        <Row label="İkame Araç İade Tarihi:" value={car.vehicleReturnDate} />
      </View>
      <PressableOpacity
        {...identify('replacementCarTerms')}
        onPress={() => navigation.navigate('ClaimFileReplacementVehicleInfo')}
        style={[styles.band, { backgroundColor: primary }]}
      >
        <Text color="white">
          İkame araç hizmeti koşullarına ilişkin detayları görüntülemek için{' '}
          <Text typography="h5" color="white">
            tıklayınız.
          </Text>
        </Text>
      </PressableOpacity>
    </View>
  );
}

/**
 * Only undefined hides a row. A count of 0 days is still shown as 0, which a plain truthiness test
 * would have dropped.
 */
const Row = ({ label, value }: { label: string; value?: string | number }) =>
  value !== undefined && (
    <View style={styles.row}>
      <Text color="blueGrey">{label}</Text>
      <Text typography="h5" color="blueGrey">
        {value}
      </Text>
    </View>
  );

/**
 * The question takes the width left beside the picture and wraps there, because of its flex of 1.
 */
const styles = StyleSheet.create({
  days: { gap: 10, padding: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  band: { padding: 16, borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
  offer: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  question: { flex: 1, color: 'black' },
  picture: { alignSelf: 'center' },
});
