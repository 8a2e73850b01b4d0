/*
 * Collects a typed reading and a camera photo, sends both to the service and hands the answer to
 * the success page. The two inputs live in different places: the reading in the form, the photo as
 * base64 in the route params. Taking a photo is therefore a trip to the camera page that ends with
 * new params, and deleting it clears the param. Sharing keeps a fixed order: the inputs are
 * checked, the customer is looked up, the report is saved, and only an answer leads on.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { Image, StyleSheet, View } from 'react-native';
import { FootButton } from '../../Components/FootButton';
import { ScrollPageContainer } from '../../Components/PageContainer';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { MISSING, type Rules, useForm } from '../../Components/useForm';
import { useIdentifier } from '../../Components/useIdentifier';
import { fireBaseController } from '../../controllers/fireBaseController';
import { checkCameraPermission, requestCameraPermission } from '../../controllers/permissions';
import { heard } from '../../navigation/heard';
import type { TarvoCascoRoutes } from '../../navigation/routes/tarvoCasco';
import { saveMileageNotification } from '../../services/casco';
import { tellFailure } from '../../services/client/tellFailure';
import { knownCustomer } from '../../services/sessionStart';
import { useAuth } from '../../stores';
import { CommonStyles } from '../../theme';
import { readMileage } from './mileage';

interface Fields {
  mileage: string;
}

/**
 * An empty field and an unreadable one are told apart: '' gives MISSING, '12.345' gives the hint
 * about the format.
 */
const rules: Rules<Fields> = {
  mileage: ({ mileage }) => {
    if (!mileage) return MISSING;
    // The comparison with undefined matters, because a reading of 0 is valid and would fail a
    // plain truth test. For a readable text the rule yields false, which stands for no fault.
    return readMileage(mileage) === undefined && 'Lütfen kilometreyi 12345 gibi yazınız.';
  },
};

/** Reports the mileage of a car, with a photo of its odometer. */
export function TarvoCascoMileage({
  navigation,
  route,
}: StackScreenProps<TarvoCascoRoutes, 'TarvoCascoMileage'>) {
  const identify = useIdentifier();
  const form = useForm(rules, () => ({ mileage: '' }));
  // What is left after taking out the photo identifies the car. It is passed on to the camera and
  // the success page, so neither has to carry the large base64 text.
  const { photo, ...car } = route.params;

  const openCamera = async (event: string) => {
    // Logged before the permission is asked for, so a press counts even when the camera stays
    // closed.
    log(event);
    try {
      // A rejected check leads to the request. If that is rejected too, the catch below ends the
      // attempt and the camera page is not opened.
      await checkCameraPermission().catch(requestCameraPermission);
      navigation.navigate('TarvoCascoTakeMileagePhoto', car);
    } catch {
      // The customer has been shown where he can allow it.
    }
  };

  const removePhoto = () => {
    log('km_info_delete_photo');
    // setParams merges into the present params, so the car stays and only the photo goes. The page
    // then shows the card for taking a photo again.
    navigation.setParams({ photo: undefined });
  };

  const share = async () => {
    const mileage = readMileage(form.now().mileage);
    // Repeats the conditions of the button and narrows the types for the calls below. A mileage of
    // 0 passes.
    if (!photo || mileage === undefined) return;
    log('km_info_share');
    const { policyNumber, renewalNumber } = car;
    const customer = await heard(knownCustomer);
    // Without a known customer there is no contact number to report for, so nothing is sent.
    if (!customer) return;
    const { externalContactNumber: contactNumber } = customer;
    const mileageResponse = await heard(
      () =>
        saveMileageNotification(
          photo,
          { contactNumber, mileage, policyNumber, renewalNumber },
          useAuth.getState().authToken,
        ),
      { onFailure: tellFailure },
    );
    // No answer means that the customer stays here. The reading and the photo are left untouched,
    // so he can press share again.
    if (!mileageResponse) return;
    // The car goes along because the success page may lead on to its drive report.
    navigation.navigate('TarvoCascoMileageSuccessPage', { ...car, mileageResponse });
  };

  return (
    <ScrollPageContainer style={styles.page}>
      <Text typography="text14" color="blueGrey">
        Araçtaki mevcut kilometreyi bizimle paylaşmak için lütfen kadran fotoğrafını anlık olarak
        kameradan çekiniz.
      </Text>
      <TextInputHoveringLabel
        {...identify('mileage')}
        label="Mevcut Kilometre"
        {...form.field('mileage')}
      />
      {photo ? (
        <>
          <Image
            source={{ uri: `data:image/jpeg;base64,${photo}` }}
            resizeMode="contain"
            style={styles.photo}
          />
          <View style={styles.actions}>
            <RadiusButton
              {...identify('retakePhoto')}
              innerText="Yeniden Çek"
              disabled
              width={150}
              onPress={() => openCamera('km_info_retake_photo')}
            />
            <RadiusButton
              {...identify('deletePhoto')}
              innerText="Fotoğrafı Sil"
              disabled
              width={150}
              isOutlined
              color="#fb5252"
              onPress={removePhoto}
            />
          </View>
        </>
      ) : (
        <PressableOpacity
          {...identify('takePhoto')}
          onPress={() => openCamera('km_info_photo_click')}
          style={styles.card}
        >
          <Picture group="tarvoCasco" name="camera" />
          <Text typography="h3" color="darkGreyBlue">
            Kadran fotoğrafını çek
          </Text>
          <Text color="blueGrey" center>
            Kadran fotoğrafınızı yüklemek için tıklayın.
          </Text>
        </PressableOpacity>
      )}
      <FootButton
        {...identify('share')}
        innerText="KM Bildirimini Paylaş"
        disabled={form.isValid && photo !== undefined}
        missing="Lütfen kadran fotoğrafını çekiniz."
        width={240}
        onPress={share}
      />
    </ScrollPageContainer>
  );
}

const log = (event: string) =>
  fireBaseController().logEvents(event, { policy_name: 'tarvo kasko' });

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 16, paddingBottom: 0 },
  photo: { height: 300, borderRadius: 12 },
  actions: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  card: { ...CommonStyles.card, alignItems: 'center', gap: 8, padding: 24 },
});
