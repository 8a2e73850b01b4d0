import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Lets the store ask for a rating inside the app. False where it cannot. */
export async function requestStoreReview(): Promise<boolean> {
  if (!(await isAvailableAsync())) return false;
  await requestReview();
  return true;
}
