import { useReading } from '../../Components/useReading';
import { AlertController } from '../../controllers/overlayControllers';
import type { IConsentLink } from '../../navigation/routes/consentLinks';
import {
  getVerifyCommunication,
  type ICommunicationAnswer,
  noReceiver,
} from '../../services/profile';
import { awaited } from '../../stores/areas';

/** The token that a link brought along, as the insurer wants it back. Nothing for a link without one. */
export const usableToken = ({ token }: IConsentLink) =>
  token && token !== 'null' ? encodeURIComponent(token) : undefined;

/** Whom a link was sent to. Nobody has signed in: the token alone tells it. */
export function useReceiver(token?: string) {
  const reading = useReading(async (area) => {
    if (!token) return Promise.reject();
    return receiverOf(await awaited(() => getVerifyCommunication({ processType: 1, token }), area));
  }, token);
  const { fullName, tckn, email } = reading.answer ?? receiverOf(noReceiver);
  const hasFailed = token !== undefined && reading.state === 'failed';
  return { fullName, tckn, email, failed: hasFailed ? reading : undefined };
}

const receiverOf = ({ firstName, lastName, tckn, email }: ICommunicationAnswer) => ({
  fullName: [firstName, lastName].filter(Boolean).join(' '),
  tckn,
  email,
});

export const warnReceiver = (message: string, imageType?: string) =>
  new AlertController().warning('Uyarı', message, undefined, imageType);

/** Why nothing can be confirmed for a link that names nobody. */
export const warnOfNobody = (token?: string) =>
  warnReceiver(
    token
      ? 'Kişisel bilgilerinize ulaşılamadı, lütfen daha sonra tekrar deneyiniz.'
      : 'Sistemsel bir hata oluştu, lütfen daha sonra tekrar deneyiniz.',
    'receipt',
  );
