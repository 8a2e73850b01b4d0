import { StyleSheet, View } from 'react-native';
import type { IPolicy } from '../stores';
import { Text } from './Text';

const PET = '255';

interface PolicyAssetsProps {
  /** The policy's group. */
  policyType: string;
  policy: IPolicy;
}

/** One line that tells the policies of a customer apart: the plate, the address or the pet. */
export function PolicyAssets({ policyType, policy }: PolicyAssetsProps) {
  const asset = insuredAsset(policyType, policy);
  if (!asset) return null;
  return (
    <View style={styles.line}>
      <Text typography="bold11" style={styles.text}>
        {asset.label}
      </Text>
      <Text typography="normal11" numberOfLines={2} style={[styles.text, styles.value]}>
        {` ${asset.value}`}
      </Text>
    </View>
  );
}

function insuredAsset(policyGroup: string, { policyType, assets }: IPolicy) {
  const { licencePlateCityCode = '', licencePlate = '', address = '', pet = '' } = assets;
  if (policyGroup === 'VEHICLE') {
    return { label: 'Plaka:', value: `${licencePlateCityCode} ${licencePlate}` };
  }
  if (policyGroup === 'RESIDENCE') return { label: 'Adres:', value: address };
  if (String(policyType.extCode) === PET) return { label: 'Evcil Hayvan:', value: pet };
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  text: { color: 'rgb(121,126,159)' },
  value: { flexShrink: 1, maxWidth: '90%' },
});
