/*
 * Settles which car the page is about, reads its mileage calendar once and shares that reading
 * between the panel and both tabs of reports. KmNotificationDetailPage waits for a policy and then
 * mounts DriveReport, which does the loading. Apart from the calendar, useIsToReport refreshes the
 * reminders in the shared store, and these decide whether the banner inviting to a report is
 * shown.
 */
import { useEffect, useRef } from 'react';
import { type ScrollViewInstance, StyleSheet, useWindowDimensions, View } from 'react-native';
import { FadingScrollView } from '../../Components/FadingScrollView';
import { FootButton } from '../../Components/FootButton';
import { TabbedPages } from '../../Components/NewDynamicTabs/TabbedPages';
import { PageContainer } from '../../Components/PageContainer';
import { Picture } from '../../Components/Picture';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { useOwnPolicy } from '../../Components/useOwnPolicy';
import { useReading } from '../../Components/useReading';
import { push } from '../../navigation';
import type { IReportedCar } from '../../navigation/routes/tarvoCasco';
import { getNotificationCalendar, type IMileageCalendar } from '../../services/casco';
import { sameSession } from '../../services/client/lateAnswers';
import { readCustomer } from '../../services/sessionStart';
import { type IPolicy, useTarvoCascoKmNotifications } from '../../stores';
import { awaited } from '../../stores/areas';
import { askForReminders } from '../Home/TarvoCascoSheets/fillTarvoCascoKmNotifications';
import { DrivePanel } from './DrivePanel';
import { ComingReports, PastReports } from './MileageReports';
import { openWallet } from './openWallet';

interface KmNotificationDetailPageProps {
  /**
   * Absent where the page is opened without a car; the car is then made from the policy.
   */
  route: { params?: IReportedCar };
}

/** For a page without a car of its own. Another record would count as another opening. */
const SELECTED = {};

/** The mileage reports of a car, made and to come. Opened without one it is about the selected policy. */
export function KmNotificationDetailPage({ route: { params } }: KmNotificationDetailPageProps) {
  const { policy, opening } = useOwnPolicy(params ?? SELECTED);
  // Nothing is rendered until there is a policy. The key mounts DriveReport anew when the opening
  // changes, so the calendar, the refs and the scroll position of a former opening don't carry
  // over to the next car.
  return policy && <DriveReport key={opening} car={params ?? carOf(policy)} />;
}

/**
 * A policy keeps the plate inside its assets, while a reported car has it beside the policy
 * numbers. The result has the same shape as the route params, so the rest of the page needn't know
 * where the car came from.
 */
const carOf = ({ policyNumber, renewalNumber, assets }: IPolicy): IReportedCar => ({
  policyNumber,
  renewalNumber,
  licencePlateCityCode: assets.licencePlateCityCode,
  licencePlate: assets.licencePlate,
});

/**
 * renderPage below goes by these keys: 0 shows the coming reports, any other key the past ones. A
 * third tab would need a case of its own there.
 */
const tabs = [
  { key: 0, title: 'Yaklaşan Bildirimler' },
  { key: 1, title: 'Geçmiş Bildirimler' },
];

function DriveReport({ car }: { car: IReportedCar }) {
  const identify = useIdentifier();
  const page = useRef<ScrollViewInstance>(null);
  const { height } = useWindowDimensions();
  // The lists get the whole reading, so they can also tell of a missing answer. DrivePanel gets
  // only the answer, which is undefined until it has come.
  const calendar = useReading((area) => awaited(() => readCalendar(car), area));
  const isToReport = useIsToReport(car);

  // The reports keep a minimum height that depends on the banner: in a window 800 high they get at
  // least 320 with it and 440 without. Choosing a tab scrolls the page back to its top.
  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      <FadingScrollView
        ref={page}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        <DrivePanel car={car} calendar={calendar.answer} />
        {isToReport && (
          <View style={styles.banner}>
            <View style={styles.invitation}>
              <Text typography="h3" color="darkGreyBlue">
                Kilometre bilgisini paylaşın, puan kazanmaya başlayın!
              </Text>
              <RadiusButton
                {...identify('share')}
                innerText="Km Bilgisini Paylaş"
                disabled
                height={40}
                onPress={() =>
                  push('TarvoCascoInsuranceStack', { screen: 'TarvoCascoMileage', params: car })
                }
              />
            </View>
            <Picture group="tarvoCasco" name="share" />
          </View>
        )}
        <View style={[styles.reports, { minHeight: height * (isToReport ? 0.4 : 0.55) }]}>
          <TabbedPages
            {...identify('tabs')}
            tabs={tabs}
            onChoose={() => page.current?.scrollTo({ y: 0 })}
            renderPage={({ key }) =>
              key === 0 ? <ComingReports of={calendar} /> : <PastReports of={calendar} />
            }
          />
        </View>
      </FadingScrollView>
      <FootButton
        isFixed
        {...identify('wallet')}
        innerText="Cüzdana Git"
        disabled
        onPress={openWallet}
      />
    </PageContainer>
  );
}

/**
 * The two requests can't run side by side, because the calendar is asked for with the contact
 * number that readCustomer returns. If the first one fails, the second is never sent, and the
 * error goes to the caller.
 */
async function readCalendar({
  policyNumber,
  renewalNumber,
}: IReportedCar): Promise<IMileageCalendar> {
  const { externalContactNumber: contactNumber } = await readCustomer();
  return getNotificationCalendar({ contactNumber, policyNumber, renewalNumber });
}

/** By what the home screen knows, until a fresh answer has come. */
function useIsToReport({ policyNumber, renewalNumber }: IReportedCar) {
  // These reminders live in a store outside this page, so what is written here is seen wherever
  // else the store is used.
  const { tarvoCascoKmNotifications, setTarvoCascoKmNotifications } =
    useTarvoCascoKmNotifications();
  // Runs on mounting, and again only if the setter itself changes.
  useEffect(() => {
    // Where it fails, the reminders stay as they were.
    const isSameSession = sameSession();
    // sameSession is called above, before the request leaves, and the function it returned is
    // asked when the answer is there. Called only then, it would have no earlier session to
    // compare with, and reminders of one customer could end up in the store of the next.
    askForReminders().then(
      (reminders) => isSameSession() && setTarvoCascoKmNotifications(reminders),
      () => {},
    );
  }, [setTarvoCascoKmNotifications]);
  // Both numbers must match. A reminder for renewal 1 of a policy doesn't raise the banner for
  // renewal 2 of the same policy.
  return tarvoCascoKmNotifications.some(
    (due) => due.policyNumber === policyNumber && due.renewalNumber === renewalNumber,
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingTop: 8 },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 16,
    marginHorizontal: 24,
    padding: 12,
    borderRadius: 12,
    backgroundColor: '#e5f4ff',
  },
  invitation: { flex: 1, alignItems: 'flex-start', gap: 10 },
  reports: { marginTop: 12 },
});
