/*
 * Collects a city, a district and a detailed address, and joins them into the one location text of
 * a service request. The request starts as the one in the route params and then lives in this
 * page's state. Continuing writes the location into it and opens the review window, which hands
 * notes back through onNote. The form values stay apart from the request until then.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StepPage } from '../../../../Components/StepPage';
import { TextInputHoveringLabel } from '../../../../Components/TextInputHoveringLabel';
import { MISSING, useForm } from '../../../../Components/useForm';
import { useIdentifier } from '../../../../Components/useIdentifier';
import { ValidatorProvider } from '../../../../Components/ValidatorProvider';
import type { PoliciesRoutes } from '../../../../navigation/routes/policies';
import { MipReviewRequestPage } from './MipReviewRequestPage';
import { cities, districts } from './places';

const validator = new ValidatorProvider();

/** Asks where a service is needed, in words. */
export default function MipAddressFormPage({
  route,
}: StackScreenProps<PoliciesRoutes, 'MipAddressFormPage'>) {
  const identify = useIdentifier();
  // The params only give the first value; a later change of them does not reach this state.
  const [request, setRequest] = useState(route.params.mipRequestToCreate);
  const [isReviewing, setIsReviewing] = useState(false);
  const form = useForm(
    {
      // A rule gives false when the field is in order, otherwise the fault: with a city chosen,
      // !city is false and so is the whole expression.
      city: ({ city }) => !city && MISSING,
      district: ({ district }) => !district && MISSING,
      // Here the rule rests on the validator. In the test 'Moda' is refused, and 'Moda Cad. 5' is
      // accepted.
      detailedAddress: ({ detailedAddress }) =>
        !validator.dummyAddressValidator(detailedAddress) &&
        'Adres En Az 6 Karakterden Oluşmalı ?????',
    },
    () => ({ city: '', district: '', detailedAddress: '' }),
  );

  const review = () => {
    const { city, district, detailedAddress } = form.values;
    // 'Moda Cad. 5', 'Kadıköy' and 'İstanbul' become 'Moda Cad. 5 Kadıköy / İstanbul'. The spread
    // keeps notes already written, so a customer who returns to change the address does not lose
    // them.
    setRequest({ ...request, location: `${detailedAddress} ${district} / ${city}` });
    // Set in the same handler as the request, so the window opens with the new location already in
    // it.
    setIsReviewing(true);
  };

  return (
    <StepPage {...identify('continueButton')} canContinue={form.isValid} onContinue={review}>
      <View style={styles.town}>
        <View style={styles.half}>
          <TextInputHoveringLabel
            {...identify('city')}
            {...form.field('city')}
            inputType="searchable"
            label="İl"
            placeHolder="İl"
            searchableInputPlaceHolder="İl Seçiniz"
            data={cities}
          />
        </View>
        <View style={styles.half}>
          <TextInputHoveringLabel
            {...identify('district')}
            {...form.field('district')}
            inputType="searchable"
            label="İlçe"
            placeHolder="İlçe"
            searchableInputPlaceHolder="İlçe Seçiniz"
            data={districts}
          />
        </View>
      </View>
      <TextInputHoveringLabel
        {...identify('detailedAddress')}
        {...form.field('detailedAddress')}
        label="Adres"
      />
      <MipReviewRequestPage
        isOpen={isReviewing}
        request={request}
        onNote={(notes) => setRequest({ ...request, notes })}
        onClose={() => setIsReviewing(false)}
      />
    </StepPage>
  );
}

const styles = StyleSheet.create({
  town: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});
