import { brand, isDevice, modelId, modelName, osVersion, productName } from 'expo-device';
import { Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import { settings } from '../settings';
import { deviceId } from './device';
import { samplePhone } from './samplePhone';

export interface PhoneFacts {
  brand: string;
  /** "iPhone 17", or "SM-S921B" where the maker names it by its code only. */
  modelName: string;
  /** The maker's code of the model: "iPhone18,3" or "SM-S921B". */
  modelCode: string;
  /** Of the models that are built alike. */
  generation: string;
  /** Tells this phone from all others. */
  id: string;
  /** Of its whole storage, in bytes. */
  capacity: () => number;
}

/**
 * The app runs on something that stands for a phone, and that nobody could break. The app for customers
 * may not ask for what the test of its screen needs.
 */
export const isSample = !isDevice && settings.buildEnvironment !== 'prod';

const known = (fact: string | null) => fact ?? '';

const ownFacts: PhoneFacts = {
  brand: known(brand),
  modelName: known(modelName),
  ...(Platform.OS === 'ios'
    ? { modelCode: known(modelId), generation: known(modelName) }
    : { modelCode: known(modelName), generation: known(productName) }),
  id: deviceId,
  capacity: () => Paths.totalDiskSpace,
};

export const phoneFacts: PhoneFacts = isDevice ? ownFacts : samplePhone;

/** "16" or "17.2.1" */
export const systemVersion = known(osVersion);
