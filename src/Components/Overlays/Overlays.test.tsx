/*
 * Exercises the overlays as a customer meets them: controllers raise events, and the tests look at
 * what the rendered tree then shows and press its controls. The alert tests cover order, areas and
 * closing; the popup tests cover waiting, consent and repeat offers; the rest cover web pages and
 * toasts. Stores and area tracking live outside the tree, so a test that changes them relies on
 * the reset before each test or puts them back itself.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { StatusBar } from 'react-native';
import { type IPopupCheckBox, publish } from '../../controllers/eventBus';
import {
  AcceptanceController,
  AlertController,
  PopupController,
  ToastController,
  WebViewController,
} from '../../controllers/overlayControllers';
import { go } from '../../navigation';
import { useAuth, useBrandCampaingLegalCheckbox, useInsurance } from '../../stores';
import { areaInFront, followAreas, noArea, noteStep } from '../../stores/areas';
import { Overlays, ToastComponent } from '.';

// Jest hoists this above the imports, so the overlays receive the mocked `go` too. Everything not
// replaced here stays real.
jest.mock('../../navigation', () => ({
  ...jest.requireActual('../../navigation'),
  go: jest.fn(),
  navigationRef: { getCurrentRoute: () => ({ name: 'Home' }) },
}));

const alerts = new AlertController();
const popups = new PopupController();
const acceptance = new AcceptanceController();
const webViews = new WebViewController();
const toasts = new ToastController();

/**
 * User events wait between their steps, and under fake timers that wait ends only if the clock is
 * moved for them.
 */
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
/**
 * The part after the slash is 0 as long as no product is chosen; a control named after a product
 * needs its full test ID.
 */
const press = (control: string) => user.press(screen.getByTestId(`:${control}/0`));
/**
 * The async `act` lets the state updates and effects that follow an event settle before the test
 * goes on.
 */
const raise = (event: () => void) => act(async () => event());
/**
 * The query throws if several elements match, so a text checked this way may be on the screen only
 * once.
 */
const isOnScreen = (text: string) => screen.queryByText(text) !== null;

beforeEach(async () => {
  jest.useFakeTimers();
  // Forgets the recorded calls, also those of mocks shared between tests, but keeps their
  // implementations.
  jest.clearAllMocks();
  // Stores outlive a rendered tree, so a sign-in or a tick from one test would otherwise reach the
  // next.
  useAuth.setState(useAuth.getInitialState());
  useBrandCampaingLegalCheckbox.setState(useBrandCampaingLegalCheckbox.getInitialState());
  await render(
    <>
      <ToastComponent />
      <Overlays />
    </>,
  );
});

describe('an alert', () => {
  test('closes after the action of its button, unless that raised another one', async () => {
    // `action` is read only when the button is pressed, by which time the next line has defined
    // it.
    const remove = jest.fn(() => alerts.successAlert('Silindi', '', [{ label: 'Tamam', action }]));
    const action = jest.fn();
    await raise(() => alerts.warning('Silinsin mi?', '', [{ label: 'Sil', action: remove }]));

    // The second alert arrives while the first one's button is still being handled. Closing must
    // remove the question without taking the newcomer with it.
    await press('warningContinue');
    expect(remove).toHaveBeenCalledTimes(1);
    expect(isOnScreen('Silinsin mi?')).toBe(false);
    expect(isOnScreen('Silindi')).toBe(true);

    await press('warningContinue');
    expect(action).toHaveBeenCalledTimes(1);
    expect(isOnScreen('Silindi')).toBe(false);
  });

  test('names its buttons after the product that the customer buys below it', async () => {
    const purchase = { name: 'Purchase' };
    followAreas(() => purchase);
    // The code is stored in the area in front, and has to reappear as the suffix of the test ID
    // below.
    useInsurance.setIn(areaInFront(), ({ product }) => ({ product: { ...product, extCode: 701 } }));
    await raise(noteStep);
    await raise(() => alerts.warning('Emin misiniz?'));
    expect(screen.getByTestId(':warningContinue/701')).toBeOnTheScreen();
    // `beforeEach` does not undo `followAreas`, so the empty area is put back here.
    followAreas(() => noArea);
  });

  test('that asks something waits in its area, and goes with its customer', async () => {
    const goTo = (area = noArea) =>
      raise(() => {
        followAreas(() => area);
        noteStep();
      });
    const purchase = { name: 'Purchase' };
    const answers = [{ label: 'Evet', action: jest.fn() }];

    await goTo(purchase);
    await raise(() => alerts.warning('Yeni teklif?', '', answers));
    await goTo({ name: 'Another purchase' });
    expect(isOnScreen('Yeni teklif?')).toBe(false);
    // This one has no answers, so it is not bound to the area it was raised in: it is still in
    // front after the return to the first purchase, and the question appears once it is closed.
    await raise(() => alerts.warning('Plaka bulunamadı'));

    await goTo(purchase);
    expect(['Plaka bulunamadı', 'Yeni teklif?'].filter(isOnScreen)).toEqual(['Plaka bulunamadı']);
    await press('warningContinue');
    expect(isOnScreen('Yeni teklif?')).toBe(true);
    await raise(() => useAuth.getState().logout());
    expect(isOnScreen('Yeni teklif?')).toBe(false);
    await goTo();
  });

  test('offers three answers at most, and its cross gives none', async () => {
    const action = jest.fn();
    const labels = ['Bir', 'İki', 'Üç', 'Dört'];
    // All four labels share one mock, so a single check proves that the cross ran none of the
    // actions.
    await raise(() =>
      alerts.warning(
        'Soru',
        '',
        labels.map((label) => ({ label, action })),
      ),
    );
    expect(labels.filter(isOnScreen)).toEqual(['Bir', 'İki', 'Üç']);

    await press('warningClose');
    expect(isOnScreen('Soru')).toBe(false);
    expect(action).not.toHaveBeenCalled();
  });

  test('that blocks the app stays until another one takes its place', async () => {
    await raise(() => alerts.blocker('Bakım'));
    expect(screen.queryByTestId(':alertDialogCloseButton/0')).toBeNull();

    // A blocker has no cross, so the only way past it is another event. The page that replaces it
    // can be closed again.
    await raise(() => alerts.alert('Hata'));
    expect(isOnScreen('Bakım')).toBe(false);
    await press('alertDialogCloseButton');
    expect(isOnScreen('Hata')).toBe(false);
  });

  test('over the whole screen has a white clock, which is dark again after it', async () => {
    const setBarStyle = jest.spyOn(StatusBar, 'setBarStyle');
    await raise(() => alerts.alert('Hata'));
    expect(setBarStyle).toHaveBeenLastCalledWith('light-content', true);

    await press('alertDialogCloseButton');
    expect(setBarStyle).toHaveBeenLastCalledWith('dark-content', true);
  });

  test('that explains the others is in front of them until the customer has closed it', async () => {
    await raise(() => alerts.warning('Bağlantı yok'));
    // The lasting warning is raised between others on purpose: neither the one before it nor the
    // two after it may show in its place.
    await raise(() => {
      alerts.lastingWarning('Oturum bitti', '');
      alerts.warning('Araç bulunamadı');
    });
    await raise(() => alerts.alert('Hata'));
    expect(['Bağlantı yok', 'Araç bulunamadı', 'Hata', 'Oturum bitti'].filter(isOnScreen)).toEqual([
      'Oturum bitti',
    ]);

    await press('warningContinue');
    expect(isOnScreen('Oturum bitti')).toBe(false);
    await raise(() => alerts.alert('Yeni hata'));
    expect(isOnScreen('Yeni hata')).toBe(true);
  });

  // `opens` lists the arguments of each expected call, so `[['SerdoAfterBuyTravel']]` means one
  // call with one argument and `[]` means none. The first two rows differ only in the code they
  // pass.
  test.each([
    { raised: () => alerts.success('Bitti', '', '710'), opens: [['SerdoAfterBuyTravel']] },
    { raised: () => alerts.success('Bitti', '', '310'), opens: [] },
    { raised: () => alerts.alert('Bitti'), opens: [] },
  ])(
    'leads on to the flight delay offer only after a journey was insured',
    async ({ raised, opens }) => {
      await raise(raised);
      await press('alertDialogCloseButton');
      expect(jest.mocked(go).mock.calls).toEqual(opens);
    },
  );
});

describe('a popup', () => {
  const consent: IPopupCheckBox = { cbType: 'webView', explanation: () => 'İzin veriyorum' };
  const legal: IPopupCheckBox = { cbType: 'acceptance', explanation: () => 'Okudum' };
  const join = jest.fn();
  const button = { label: 'Katıl', action: join };
  // Two boxes make this an offer that comes once; the campaign below has one box and may come
  // again.
  const offerDraw = () => popups.popup1('Çekiliş', '', 'Yasal metin', [button], [consent, legal]);
  const offerCampaign = () => popups.popup('Kampanya', '', [button], [consent]);
  const signIn = () => raise(() => useAuth.getState().login('token', 'token'));

  // The test renderer measures nothing, so the heights are supplied by hand: a view 500 high and a
  // text of the given height.
  const layOutLegalText = async (textHeight: number) => {
    const text = screen.getByTestId('legalText');
    await fireEvent(text, 'layout', { nativeEvent: { layout: { height: 500 } } });
    await fireEvent(text, 'contentSizeChange', 390, textHeight);
    return text;
  };

  test('waits for a sign-in', async () => {
    // Raised while nobody is signed in, the offer is held and not dropped, because the withdrawal
    // runs only when the sign-in state changes.
    await raise(offerCampaign);
    expect(isOnScreen('Kampanya')).toBe(false);
    await signIn();
    expect(isOnScreen('Kampanya')).toBe(true);
  });

  test.each([
    { after: 'its own message', replace: () => {}, closes: 'alertDialogCloseButton' },
    {
      after: 'the failure that took its place',
      replace: () => alerts.alert('Uyarı'),
      closes: 'alertDialogCloseButton',
    },
    {
      after: 'the question that took its place',
      replace: () => alerts.warning('Soru', '', [button]),
      closes: 'warningContinue',
    },
  ])('that comes after a payment waits until $after is closed', async ({ replace, closes }) => {
    await signIn();
    // The flag, the message, the offer and the replacement arrive in one go, so the offer has to
    // wait whichever message ends up in front.
    await raise(() => {
      useBrandCampaingLegalCheckbox.getState().setLogoutPaymentPopupClosed(false);
      alerts.success('İşleminiz Başarıyla Gerçekleştirildi');
      offerDraw();
      replace();
    });
    expect(isOnScreen('Çekiliş')).toBe(false);
    await press(closes);
    expect(isOnScreen('Çekiliş')).toBe(true);
  });

  test('gives way to a message, and comes back as it was', async () => {
    await signIn();
    await raise(() => {
      alerts.warning('Bakım');
      offerDraw();
    });
    expect(['Bakım', 'Çekiliş'].filter(isOnScreen)).toEqual(['Bakım']);
    await press('warningContinue');
    expect(['Bakım', 'Çekiliş'].filter(isOnScreen)).toEqual(['Çekiliş']);

    // The tick is kept in the dialog, which stays mounted while its window is hidden. Only a new
    // popup clears it.
    await press('popupCheckBoxComponent');
    await raise(() => alerts.warning('Bakım'));
    expect(['Bakım', 'Çekiliş'].filter(isOnScreen)).toEqual(['Bakım']);
    await press('warningContinue');
    expect(screen.getByTestId(':popupCheckBoxComponent/0')).toBeChecked();
  });

  test('is not kept for the next customer', async () => {
    await signIn();
    await raise(offerDraw);
    await raise(() => useAuth.getState().logout());
    await signIn();
    expect(isOnScreen('Çekiliş')).toBe(false);
  });

  test('for a draw comes once; others still come', async () => {
    await signIn();
    await raise(offerDraw);
    // Closing by the cross marks the offer as shown, which holds back the next one with two boxes
    // but not the campaign with one.
    await press('popupClose');
    await raise(offerDraw);
    expect(isOnScreen('Çekiliş')).toBe(false);
    await raise(offerCampaign);
    expect(isOnScreen('Kampanya')).toBe(true);
  });

  test('for a draw can be joined only after the legal text was read and approved', async () => {
    await signIn();
    await raise(offerDraw);
    await user.press(screen.getByText('İzin veriyorum'));
    // Only the first of two boxes is ticked, so the press must not join.
    await press('popupContinue');
    expect(join).not.toHaveBeenCalled();

    await press('popupCheckBoxComponent1');
    const text = await layOutLegalText(2000);
    await press('acceptanceApprove');
    expect(isOnScreen('Yasal metin')).toBe(true);

    // 1480 + 500 = 1980 of 2000 counts as the end, so a small remainder is allowed. Scrolling back
    // to the top does not undo it.
    await fireEvent.scroll(text, { nativeEvent: { contentOffset: { y: 1480 } } });
    await fireEvent.scroll(text, { nativeEvent: { contentOffset: { y: 0 } } });
    await press('acceptanceApprove');
    expect(isOnScreen('Yasal metin')).toBe(false);
    expect(screen.getByTestId(':popupCheckBoxComponent1/0')).toBeChecked();

    await press('popupContinue');
    expect(join).toHaveBeenCalledTimes(1);
    expect(isOnScreen('Çekiliş')).toBe(false);
  });

  test('accepts a legal text that needs no scrolling, and not one closed by its cross', async () => {
    await raise(() => acceptance.acceptance('Metin', 'Kısa'));
    await layOutLegalText(100);
    await press('acceptanceApprove');
    expect(useBrandCampaingLegalCheckbox.getState().checked).toBe(true);

    // The flag is still true from the approval above, so false at the end shows that it was
    // actually reset.
    await raise(() => acceptance.acceptance('Metin', 'Kısa'));
    await press('acceptanceClose');
    expect(useBrandCampaingLegalCheckbox.getState().checked).toBe(false);
  });
});

test('only addresses of the web are opened', async () => {
  // Neither scheme may open a window, which shows in the missing cross and title. The https
  // address then proves that the same call does open one.
  await raise(() => webViews.openWebView('javascript:alert(1)'));
  await raise(() => acceptance.openWebView('Form', 'data:text/html,x'));
  expect(screen.queryByLabelText('Kapat')).toBeNull();
  expect(isOnScreen('Form')).toBe(false);

  await raise(() => webViews.openWebView('https://ornek.example/form'));
  await user.press(screen.getByLabelText('Kapat'));
  expect(screen.queryByLabelText('Kapat')).toBeNull();
});

const form = 'https://ornek.example/form';

test.each([
  { window: 'Belge', open: () => webViews.openWebView(form) },
  { window: 'Web sayfası', open: () => acceptance.openWebView('', form) },
  { window: 'Yasal metin', open: () => acceptance.acceptance('Yasal metin', 'Kısa') },
])(
  '"$window" makes way for a page that a link opens, a message stays',
  async ({ window, open }) => {
    // The alert is raised first and stays open throughout, so the event has to tell windows from
    // messages.
    await raise(() => alerts.alert('Hata'));
    await raise(open);
    expect(screen.getByLabelText(window)).toBeVisible();
    await raise(() => publish('page-opened', undefined));
    expect(screen.queryByLabelText(window)).toBeNull();
    expect(isOnScreen('Hata')).toBe(true);
  },
);

test('a second toast takes the place of the first, and goes at its time', async () => {
  const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));
  await raise(() => toasts.show('Bir', ''));
  await wait(3000);
  await raise(() => toasts.show('İki', ''));
  expect([isOnScreen('Bir'), isOnScreen('İki')]).toEqual([false, true]);
  // Counted from the first toast, the second appears at 3000, is still there at 4900 and has gone
  // by 5100.
  await wait(1900);
  expect(isOnScreen('İki')).toBe(true);
  await wait(200);
  expect(isOnScreen('İki')).toBe(false);
});
