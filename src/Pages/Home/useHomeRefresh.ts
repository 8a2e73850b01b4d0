import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { AlertController } from '../../controllers/overlayControllers';
import { announceHome, homeArrival } from '../../journeys/homeArrival';
import { appVersion, isStoreInstallation } from '../../platform/installation';
import { withoutFailing } from '../../platform/withoutFailing';
import { getCampaigns } from '../../services/campaign';
import { BUILD_ENVIRONMENT } from '../../services/client/environment';
import { sameSession } from '../../services/client/lateAnswers';
import { getPaymentMaintanenceStatus, getUpdateStatus } from '../../services/login';
import { checkNotifications, sortNotificationsByDate } from '../../services/notifications';
import { getAffinities, loadApprovals } from '../../services/profile';
import { loadMissingCustomer, loadMissingPolicies } from '../../services/sessionStart';
import { getCustomerLoyaltyDetailPoints } from '../../services/userpoint';
import {
  useAffinities,
  useAuth,
  useBrandCampaingLegalCheckbox,
  useCampaigns,
  useContact,
  useNotifications,
} from '../../stores';
import { useArea } from '../../stores/areas';
import { fetchBrandCampaigns } from './brandCampaigns';
import { fillTarvoCascoKmNotifications } from './TarvoCascoSheets/fillTarvoCascoKmNotifications';

/**
 * Loads what the home screen shows and other screens rely on: some of it until it has come once, the
 * rest whenever the customer comes home. Everything arrives in the stores, each part by itself.
 */
export function useHomeRefresh() {
  const area = useArea();
  const { isUserLoggedIn, sessionNumber } = useAuth();
  const { externalContactNumber, isMissing, isOutdated: hasChanged } = useContact();
  const { popupShowed } = useBrandCampaingLegalCheckbox();
  const [loadCampaigns] = useState(() => untilLoaded(fetchCampaigns));
  const [loadAffinities] = useState(() => untilLoaded(fetchAffinities));
  const [areCampaignsAwaited, setAreCampaignsAwaited] = useState(true);
  const [sessionOfConsent, setSessionOfConsent] = useState<number>();
  const [raffle, setRaffle] = useState<{ session: number; isOffered: boolean }>();
  const [isOutdated, setIsOutdated] = useState(false);

  useEffect(() => {
    loadCampaigns().then(() => setAreCampaignsAwaited(false));
    loadAffinities();
    withoutFailing(async () => {
      const isOld = await mustBeUpdated();
      // The screen is drawn before the splash has ended.
      await homeArrival;
      setIsOutdated(isOld);
    });
  }, [loadCampaigns, loadAffinities]);

  // A customer who is remembered can be signed in before his record has come.
  const customer = isUserLoggedIn ? externalContactNumber : '';
  useFocusEffect(
    useCallback(() => {
      const reminders = withoutFailing(async () => {
        // If the insurer is out of reach, the reminders of the last time stay.
        await warnOfMaintenance();
        await fillTarvoCascoKmNotifications();
      });
      announceHome();
      loadCampaigns();
      loadAffinities();
      if (!customer) return;
      const session = useAuth.getState().sessionNumber;
      let isHere = true;
      // What comes up over the home screen waits for the reminders, so that it comes up together.
      Promise.all([fetchBrandCampaigns(area, () => isHere), reminders]).then(([isOffered]) => {
        if (isHere) setRaffle({ session, isOffered });
      });
      withoutFailing(loadMissingPolicies);
      withoutFailing(getNotifications);
      withoutFailing(getCustomerLoyaltyDetailPoints);
      withoutFailing(() => loadApprovals(customer)).then(() => setSessionOfConsent(session));
      return () => {
        isHere = false;
      };
    }, [customer, loadCampaigns, loadAffinities, area]),
  );

  useFocusEffect(
    useCallback(() => {
      if (isMissing || hasChanged) loadMissingCustomer();
    }, [isMissing, hasChanged]),
  );

  return {
    areCampaignsAwaited,
    // Nobody can be asked about a customer whose record has not come.
    isConsentAwaited: sessionOfConsent !== sessionNumber && !isMissing,
    isRaffleAhead: raffle?.session !== sessionNumber || (raffle.isOffered && !popupShowed),
    isOutdated,
  };
}

/** Loads once. Only after a failure it does so again when it is called again. */
function untilLoaded(load: () => Promise<void>) {
  let loading: Promise<void> | undefined;
  return () => {
    loading ??= load().catch(() => {
      loading = undefined;
    });
    return loading;
  };
}

const fetchCampaigns = async () => useCampaigns.getState().setCampaigns(await getCampaigns());

const fetchAffinities = async () => useAffinities.getState().setAffinities(await getAffinities());

async function mustBeUpdated(): Promise<boolean> {
  if (BUILD_ENVIRONMENT !== 'prod' || !isStoreInstallation) return false;
  const { updateRequired } = await getUpdateStatus({ currentVersion: appVersion });
  return updateRequired;
}

async function warnOfMaintenance() {
  const { mode, message } = await getPaymentMaintanenceStatus();
  if (mode) new AlertController().warning('Uyarı.', message);
}

async function getNotifications() {
  const isSameSession = sameSession();
  const { tckn, externalContactNumber } = useContact.getState();
  const answer = await checkNotifications({ nationalId: tckn, externalContactNumber });
  if (!isSameSession()) return;
  const { setNotifications, setIsNewNotification } = useNotifications.getState();
  setNotifications(sortNotificationsByDate(answer.notificationList));
  setIsNewNotification(answer.newNotification);
}
