import type { ExpoConfig } from 'expo/config';

/** What customers give the insurer by the app, as the App Store calls it. */
const customerData = [
  'Name',
  'EmailAddress',
  'PhoneNumber',
  'PhysicalAddress',
  'UserID',
  'Health',
  'PaymentInfo',
  'PurchaseHistory',
  'PreciseLocation',
  'PhotosorVideos',
  'CustomerSupport',
];

/** What tells the success of advertisements, once the customer has agreed to be followed. */
const trackingData = ['DeviceID', 'ProductInteraction'];

const collected = (type: string, purposes: string[]) => ({
  NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
  NSPrivacyCollectedDataTypeLinked: true,
  NSPrivacyCollectedDataTypeTracking: trackingData.includes(type),
  NSPrivacyCollectedDataTypePurposes: purposes.map(
    (purpose) => `NSPrivacyCollectedDataTypePurpose${purpose}`,
  ),
});

/** The libraries bring manifests of their own. This one speaks for the app. */
export const privacyManifest: NonNullable<ExpoConfig['ios']>['privacyManifests'] = {
  NSPrivacyTracking: true,
  // Where the attribution service hears of those who have agreed. iOS keeps the others from it.
  NSPrivacyTrackingDomains: ['consent.adjust.com'],
  NSPrivacyCollectedDataTypes: [
    ...customerData.map((type) => collected(type, ['AppFunctionality'])),
    ...trackingData.map((type) =>
      collected(type, ['AppFunctionality', 'Analytics', 'DeveloperAdvertising']),
    ),
  ],
};
