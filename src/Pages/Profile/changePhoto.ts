import { sameSession } from '../../services/client/lateAnswers';
import { getProfilePhotoUrl, type IPhoto, saveProfilePhotoUrl } from '../../services/profile';
import { useContact } from '../../stores';

/** Shows the customer's new photo wherever he is seen. If that fails he keeps the old one. */
export async function changePhoto(photo: IPhoto) {
  const { tckn, setProfilePhoto } = useContact.getState();
  const isSameSession = sameSession();
  try {
    await saveProfilePhotoUrl(photo, tckn);
    const address = await getProfilePhotoUrl({ tckn });
    if (isSameSession()) setProfilePhoto(address);
  } catch {
    // He sees that it is still the old one.
  }
}
