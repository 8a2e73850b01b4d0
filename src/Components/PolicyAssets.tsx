/*
 * Prints a label in bold and the value that goes with it, as `insuredAsset` picks them from the
 * policy. A policy of another kind gets no line at all.
 */
import { StyleSheet } from 'react-native';
import { plateOfPolicy } from '../GlobalFunctions';
import { products } from '../products';
import type { IPolicy } from '../stores';
import { Text } from './Text';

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
    <Text typography="normal11" numberOfLines={2} style={styles.text}>
      <Text typography="bold11" style={styles.text}>
        {asset.label}
      </Text>{' '}
      {asset.value}
    </Text>
  );
}

/**
 * The group decides first, and the product code is looked at only for policies outside the vehicle
 * and residence groups. Whatever matches none of the three falls through to undefined, which the
 * component turns into null.
 */
function insuredAsset(policyGroup: string, { policyType, assets }: IPolicy) {
  const { address = '', pet = '' } = assets;
  if (policyGroup === 'VEHICLE') return { label: 'Plaka:', value: plateOfPolicy(assets) };
  if (policyGroup === 'RESIDENCE') return { label: 'Adres:', value: address };
  // `Number` lets a code that arrives as text equal a numeric one; text that is no number becomes
  // NaN and matches nothing.
  if (Number(policyType.extCode) === products.pet.extCode)
    return { label: 'Evcil Hayvan:', value: pet };
}

const styles = StyleSheet.create({ text: { color: 'rgb(121,126,159)' } });
