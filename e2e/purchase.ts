import { expect, type Locator, type Page } from '@playwright/test';
import { chooseDay } from './app.ts';

/** A control of the named screen: `control(page, 'CarInfo:continueButton')` */
export const control = (page: Page, name: string) =>
  page.getByTestId(new RegExp(`^${name}(/\\d+)?$`));

/** Picks an entry of a searchable list. */
export async function choose(page: Page, name: string, choice: string) {
  await control(page, name).click();
  await page
    .getByTestId(/:.+:scroll\//)
    .getByText(choice, { exact: true })
    .click();
  await expect(control(page, name)).toContainText(choice);
}

/** Somebody whom nobody knows yet says who he is. */
export async function introduceYourself(page: Page, screen: string, tckn: string) {
  await control(page, `${screen}:tckn`).fill(tckn);
  await page.getByTestId(/alertDialogCloseButton/).click();
  await control(page, `${screen}:name`).fill('Deniz');
  await control(page, `${screen}:lastName`).fill('Aksoy');
  await control(page, `${screen}:phoneNumber`).fill('5305000000');
  await control(page, `${screen}:email`).fill('deniz@ornek.com');
  await chooseDay(control(page, `${screen}:birthDate`), '5 Mart 1990');
}

/** On the first step of a casco: a car that has had none so far. */
export async function nameNewCar(page: Page, cityCode: string, plate: string) {
  await choose(page, 'CascoInsurance:processType', 'Plakam Var');
  await choose(
    page,
    'CascoInsurance:processTypeWithPlate',
    'Kasko Poliçem Yok, Yeni Poliçe Yapmak İstiyorum',
  );
  await choose(page, 'CascoInsurance:cityCode', cityCode);
  await control(page, 'CascoInsurance:plate').fill(plate);
  await control(page, 'CascoInsurance:checkBoxComponent').click();
  await control(page, 'CascoInsurance:continueButton').click();
}

/** On the first step of a purchase: what the insurer does not know of a newcomer. */
export async function introduce(page: Page, firstStep: string) {
  await choose(page, `${firstStep}:occupationGroup`, 'Eğitim');
  await choose(page, `${firstStep}:occupation`, 'Öğretmen');
  await control(page, `${firstStep}:email`).fill('oguz@ornek.com');
}

export async function declareUndamaged(page: Page) {
  await control(page, 'CarInfo:checkBoxComponent').click();
  await control(page, 'CarInfo:continueButton').click();
}

export async function enterCode(page: Page, screen: string) {
  await control(page, `${screen}:otpPassword`).fill('123456');
  await control(page, `${screen}:continueButton`).last().click();
}

/** Each area has a payment screen of its own. */
export const onPayment = (page: Page, name: string) => control(page, `\\w*Payment\\w*:${name}`);

export async function typeCard(page: Page) {
  await onPayment(page, 'name').fill('Oğuz');
  await onPayment(page, 'surname').fill('Yıldırım');
  await onPayment(page, 'cardNumber').pressSequentially('4111111111111111', { delay: 30 });
  await onPayment(page, 'cardExpiry').fill('12/2030');
}

export async function acceptContracts(page: Page) {
  await onPayment(page, 'privacyCheckBox').click();
  await onPayment(page, 'salesCheckBox').click();
}

/** Leaves nothing to do but to pay. */
export async function takeStoredCard(page: Page) {
  await onPayment(page, 'creditCard/0').click();
  await acceptContracts(page);
}

/** Lets the app's time run ahead, through its pauses, until this is on the screen. */
export async function hurryTo(page: Page, goal: Locator) {
  await page.clock.install();
  const isReached = async () => {
    await page.clock.runFor(1000);
    return goal.isVisible();
  };
  await expect.poll(isReached, { intervals: [100], timeout: 20_000 }).toBe(true);
}

export const atBank = (page: Page) => page.frameLocator('[aria-label="Banka"] iframe');

export async function decideAtBank(page: Page, decision: 'Onayla' | 'Reddet') {
  const button = atBank(page).getByText(decision, { exact: true });
  await hurryTo(page, button);
  const [seen, asked] = await Promise.all([
    onPayment(page, 'price').last().innerText(),
    atBank(page)
      .getByText(/^[\d.,]+ TL$/)
      .innerText(),
  ]);
  expect(toNumber(asked, '.', ','), 'The bank asks for another price').toBe(
    toNumber(seen, ',', '.'),
  );
  await atBank(page).getByLabel('SMS kodu').fill('123456');
  // A press can miss it while the page still slides in.
  await expect(async () => {
    if (await button.isVisible()) await button.click({ timeout: 1000 });
    await expect(button).toBeHidden({ timeout: 1000 });
  }).toPass();
}

const toNumber = (amount: string, between: string, point: string) =>
  Number.parseFloat(amount.replaceAll(between, '').replace(point, '.'));

/** Pays with the card that has been chosen. */
export async function payAtBank(page: Page) {
  await onPayment(page, 'payButton').click();
  await decideAtBank(page, 'Onayla');
}

/** Pays for the earthquake insurance that a home needs first, and goes on to that of the home. */
export async function payDaskFirst(page: Page) {
  await payAtBank(page);
  const goOn = control(page, 'PaymentDask:daskContinue');
  await hurryTo(page, goOn);
  await goOn.click();
}

/** Pays with the card that has been chosen, and comes home with the policy. */
export async function pay(page: Page) {
  await payAtBank(page);
  await hurryTo(page, page.getByText('numaralı poliçeniz başarıyla oluşturulmuştur'));
  await page.getByTestId(/alertDialogCloseButton/).click();
}

export async function payWithStoredCard(page: Page) {
  await takeStoredCard(page);
  await pay(page);
}

export async function payWithNewCard(page: Page) {
  await typeCard(page);
  await acceptContracts(page);
  await pay(page);
}

/** On the first step of a housing insurance: a home of the customer's own, up to the covers for it. */
export async function describeHome(page: Page, uavtCode: string) {
  await choose(page, 'GeneralInformation:processType', 'Yeni Konut poliçesi yapmak istiyorum');
  await control(page, 'GeneralInformation:grossArea').fill('90');
  await choose(page, 'GeneralInformation:constructionBuildYear', '2011');
  await control(page, 'GeneralInformation:checkBoxComponent').click();
  await control(page, 'GeneralInformation:continue').click();
  await control(page, 'PacketService:continueButton').click();
  await control(page, 'SelectAdressType:toggleUavtArea').click();
  await control(page, 'SelectAdressType:uavt').fill(uavtCode);
  await control(page, 'SelectAdressType:applyUavt').click();
  await control(page, 'AddressInfo:continue').click();
  await page.getByText(/Kendi Evimde oturuyorum/).click();
  await page.getByText('Hayır', { exact: true }).last().click();
  await page.getByText('Yok', { exact: true }).click();
  await control(page, 'HousingDetails:continueButton').click();
  await control(page, 'CalculateBonus:calculateButton').click();
  await control(page, 'CalculateBonus:checkBoxComponent').click();
  await control(page, 'CalculateBonus:continueButton').click();
  await control(page, 'Guarantees:continueButton').click();
}

/** On the first step of an earthquake insurance: a home that the insurer knows, up to the offer for it. */
export async function describeSummerHouse(page: Page) {
  await choose(page, 'GeneralInformation:processType', 'Yeni DASK Poliçesi satın almak istiyorum');
  await control(page, 'GeneralInformation:grossArea').fill('90');
  await control(page, 'GeneralInformation:checkBoxComponent').first().click();
  await control(page, 'GeneralInformation:checkBoxComponent').last().click();
  await control(page, 'GeneralInformation:continue').click();
  await page.getByText(/Çeşme/).click();

  await choose(page, 'BuildingInfo:insuredBy', 'MALİK');
  await choose(page, 'BuildingInfo:buildingUsageType', 'MESKEN');
  await choose(page, 'BuildingInfo:buildingType', 'BETONARME');
  await choose(page, 'BuildingInfo:buildingAge', '2007 - 2019');
  await choose(page, 'BuildingInfo:buildingNumberOfFloors', '1 - 3 ARASI');
  await choose(page, 'BuildingInfo:buildingDamageStatus', 'HASARSIZ');
  await control(page, 'BuildingInfo:continue').click();
  await control(page, 'ProcessChannelDaskNew:continueButton').click();
}

/** From the offer for a home without an earthquake insurance to the payment of that. */
export async function askForDaskFirst(page: Page) {
  await control(page, 'RenewalPolicyInfo:checkBoxComponent').click();
  await control(page, 'RenewalPolicyInfo:buyInsurance').click();
  await page.getByText('Tamam', { exact: true }).click();
  await choose(page, 'BuildingShortInfo:constructionYear', '2007 - 2019');
  await choose(page, 'BuildingShortInfo:totalFloors', '1 - 3 ARASI');
  await control(page, 'BuildingShortInfo:continue').click();
}
