/*
 * Fills the place of the policy cards according to the activeState of the policies store: a
 * placeholder while they load, a message in a card when loading has failed, and nothing once they
 * are there. It doesn't look at the policies themselves, so the caller decides when to show it.
 */
import { StyleSheet, View } from 'react-native';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { Entrance } from '../../platform/entrance';
import { loadMissingCustomer, reloadPolicies } from '../../services/sessionStart';
import { useContact, usePolicies } from '../../stores';
import { CommonStyles } from '../../theme';
import { CARD_HEIGHT } from './HomePolicyCard/PolicyCard';
import { PoliciesToCome } from './toCome';

/** Has the place and the height of the policy cards, until they come or are known to be none. */
export function PoliciesNotice() {
  const identify = useIdentifier();
  const { activeState } = usePolicies();
  switch (activeState) {
    case 'loading':
      return <PoliciesToCome />;
    case 'failed':
      return (
        <Entrance from={{ scale: 0.8 }}>
          <View style={styles.card}>
            <Text typography="text14" color="blueGrey" center>
              Poliçeleriniz ve hizmetleriniz yüklenemedi. Lütfen tekrar deneyiniz.
            </Text>
            <RadiusButton
              {...identify('againPolicies')}
              innerText="Tekrar Dene"
              disabled
              onPress={askAgain}
            />
          </View>
        </Entrance>
      );
    // Also the state of a customer without policies: an empty list that has loaded leaves no
    // message and no gap.
    case 'ready':
      return null;
  }
}

/** The record of the customer brings his policies along. */
const askAgain = () => (useContact.getState().isMissing ? loadMissingCustomer() : reloadPolicies());

/**
 * CARD_HEIGHT is shared with the real policy cards, so that what stands below doesn't move when
 * they replace the message.
 */
const styles = StyleSheet.create({
  card: {
    height: CARD_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    marginHorizontal: 24,
    padding: 24,
    ...CommonStyles.card,
  },
});
