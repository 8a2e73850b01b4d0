/*
 * Drives the mileage report and the drive report through their screens, with canned server
 * answers. The first group opens the mileage and success screens together, types a reading,
 * presses share, and checks the text shown and, where the answer varies, the JSON given to the
 * mocked upload. The second renders the drive report page on its own and checks how it follows its
 * route params, the selected policy and the notification store. The contact and the selected
 * policy are put into the shared stores before each test.
 */
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { subscribe } from '../../controllers/eventBus';
import type { IReportedCar } from '../../navigation/routes/tarvoCasco';
import { upload } from '../../platform/upload';
import {
  noPolicy,
  useContact,
  useSelectedPolicy,
  useTarvoCascoKmNotifications,
} from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { KmNotificationDetailPage } from './KmNotificationDetailPage';
import { TarvoCascoMileage } from './TarvoCascoMileage';
import { TarvoCascoMileageSuccessPage } from './TarvoCascoMileageSuccessPage';

jest.mock('../../platform/upload');
// The drive report is rendered here without a navigator, so its focus effect is swapped for a
// plain React effect that runs on mount. The rest of the library stays real, because the first
// group does navigate between screens.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.requireActual('react').useEffect,
}));

const CALENDAR = '/vehicle/casco/getNotificationCalendar';
const user = userEvent.setup();

const egea: IReportedCar = {
  policyNumber: '1',
  renewalNumber: '0',
  licencePlateCityCode: '34',
  licencePlate: 'EGE762',
};

beforeEach(() => {
  useContact.setState({ externalContactNumber: '7' });
  // The number differs from the '1' of the car below, so a request shows which of the two policies
  // was used.
  useSelectedPolicy.setIn(noArea, { selectedPolicy: { ...noPolicy(), policyNumber: 'selected' } });
});

describe('the report of a mileage', () => {
  // The photo is already among the params, so no camera is needed, and sharing is not stopped for
  // want of one.
  const open = () =>
    openScreens(
      { TarvoCascoMileage, TarvoCascoMileageSuccessPage },
      { params: { ...egea, photo: 'QQ==' } },
    );
  const share = () => user.press(screen.getByText('KM Bildirimini Paylaş'));

  // One row for each outcome of the success page, in the order earned, begun, warned and refused.
  test.each([
    [{ data: { statusCode: 0, point: 25 } }, '25 Puan Kazandınız!', "Cüzdan'a Git"],
    [
      { data: { statusCode: 6 } },
      'İlk kilometre bildiriminiz başarıyla kaydedildi.',
      'Sürüş Raporu',
    ],
    [{ data: { statusCode: 2, description: 'Sınır aşıldı.' } }, 'Sınır aşıldı.', "Cüzdan'a Git"],
    [{ exceptionCode: 'GD1', exceptionMsg: 'Dönem kapalı.' }, 'Dönem kapalı.', 'Geri Dön'],
  ])('answered with %j says what it has brought', async (answer, text, button) => {
    // Even the refusal arrives with status 200, so the body alone decides what is shown.
    jest.mocked(upload).mockResolvedValue({ status: 200, text: JSON.stringify(answer) });
    await open();
    await user.type(screen.getByTestId(/:mileage$/), '12,345');
    await share();

    expect(await screen.findByText(text)).toBeVisible();
    expect(screen.getByText(button)).toBeVisible();
    // The last part of the upload is the JSON. The typed '12,345' has become the number 12345, and
    // the plate of the car is not sent along.
    expect(jest.mocked(upload).mock.lastCall?.[2].at(-1)).toEqual({
      name: 'request',
      json: { contactNumber: '7', mileage: 12_345, policyNumber: '1', renewalNumber: '0' },
    });
  });

  test('can be sent again when it did not arrive', async () => {
    const alert = jest.fn();
    const stop = subscribe('is:alert', alert);
    jest.mocked(upload).mockRejectedValue(new TypeError('Network request failed'));
    await open();
    await user.type(screen.getByTestId(/:mileage$/), '500');
    await share();
    await waitFor(() => expect(alert).toHaveBeenCalled());
    // The second try does arrive, but with a body of null, which holds no answer to show. It must
    // raise an alert of its own and leave the customer on the page.
    jest.mocked(upload).mockResolvedValue({ status: 200, text: 'null' });
    await share();
    await waitFor(() => expect(alert).toHaveBeenCalledTimes(2));
    expect(alert.mock.calls.flat()).toMatchObject([
      { message: expect.stringContaining('internet bağlantınızı') },
      { message: expect.stringContaining('tamamlanamadı') },
    ]);
    stop();

    // The reading was typed only once, so this third press also shows that two failures have not
    // emptied the form. The answer names no points, which reads as 0.
    jest.mocked(upload).mockResolvedValue({ status: 200, text: '{"data":{"statusCode":0}}' });
    await share();
    expect(await screen.findByText('0 Puan Kazandınız!')).toBeVisible();
  });
});

describe('the drive report', () => {
  // Notification 0 starts on 01-03-2026 with status 6 and 12000 km, notification 1 on 02-03-2026
  // with status 1 and no mileage.
  const egeasCalendar = {
    maxMileage: 500,
    pastNotificationList: [0, 1].map((notificationNumber) => ({
      notificationNumber,
      startDate: `0${notificationNumber + 1}-03-2026`,
      statusCode: notificationNumber ? '1' : '6',
      monthStatusMessage: 'Bildirim yapılmadı.',
      contactMileage: notificationNumber ? null : 12_000,
    })),
  };

  test('begins anew for another car, and for the selected policy when it names none', async () => {
    const sent = fakeNetwork({ [CALENDAR]: { data: egeasCalendar } });
    const { rerender } = await render(<KmNotificationDetailPage route={{ params: egea }} />);
    expect(await screen.findByText('500 KM')).toBeVisible();
    expect(screen.getByText('34 EGE762')).toBeVisible();

    // The same mounted page loses its params, so it has to ask again for the selected policy and
    // drop the plate of the former car.
    await rerender(<KmNotificationDetailPage route={{}} />);
    await waitFor(() => expect(sent.at(-1)?.body).toMatchObject({ policyNumber: 'selected' }));
    expect(screen.queryByText('34 EGE762')).toBeNull();
  });

  test('says that it could not be read, and not that there is nothing', async () => {
    fakeNetwork({});
    await render(<KmNotificationDetailPage route={{ params: egea }} />);
    expect((await screen.findAllByText(/yüklenemedi/)).length).toBeGreaterThan(0);
    expect(screen.queryByText('Bildiriminiz bulunmamaktadır.')).toBeNull();
  });

  test('invites to report the mileage while it is due', async () => {
    fakeNetwork({ [CALENDAR]: { data: egeasCalendar } });
    await render(<KmNotificationDetailPage route={{ params: egea }} />);
    expect(screen.queryByText('Km Bilgisini Paylaş')).toBeNull();
    // The store is changed from outside the page, so act lets the rerender finish before the
    // button is looked for.
    await act(async () =>
      useTarvoCascoKmNotifications.setState({
        tarvoCascoKmNotifications: [{ ...egea, plate: '' }],
      }),
    );
    expect(screen.getByText('Km Bilgisini Paylaş')).toBeVisible();
  });
});
