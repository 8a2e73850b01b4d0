import { expect, test } from '@playwright/test';
import { ayse, newTckn, openAsNewcomer, openSignedIn } from './app.ts';
import {
  acceptContracts,
  choose,
  control,
  introduce,
  payAtBank,
  payWithNewCard,
  typeCard,
} from './purchase.ts';

test('a customer comes to the payment of an earthquake insurance for her summer house', async ({
  page,
}) => {
  await openSignedIn(page, ...ayse);
  await page.getByText('KONUT', { exact: true }).click();
  await page.getByText('DASK', { exact: true }).click();
  await choose(page, 'GeneralInformation:processType', 'Yeni DASK Poliçesi satın almak istiyorum');
  await control(page, 'GeneralInformation:grossArea').fill('90');
  await control(page, 'GeneralInformation:areaDeclaration').click();
  await control(page, 'GeneralInformation:checkBoxComponent').click();
  await control(page, 'GeneralInformation:continueButton').click();
  await page.getByText(/Çeşme/).click();

  await choose(page, 'BuildingInfo:insuredBy', 'MALİK');
  await choose(page, 'BuildingInfo:buildingUsageType', 'MESKEN');
  await choose(page, 'BuildingInfo:buildingType', 'BETONARME');
  await choose(page, 'BuildingInfo:buildingAge', '2007 - 2019');
  await choose(page, 'BuildingInfo:buildingNumberOfFloors', '1 - 3 ARASI');
  await choose(page, 'BuildingInfo:buildingDamageStatus', 'HASARSIZ');
  await control(page, 'BuildingInfo:continue').click();
  await control(page, 'ProcessChannelDaskNew:continueButton').click();

  await expect(page.getByText(/Ilıca Mah\. Çınar Sok\..* Çeşme\/İzmir/)).toBeVisible();
  await expect(page.getByText('1080 ₺')).toBeVisible();
  await control(page, 'RenewalPolicyInfo:checkBoxComponent').click();
  await control(page, 'RenewalPolicyInfo:buyInsurance').click();
  await expect(control(page, 'Payment:payButton')).toBeVisible();
});

test('a customer renews the earthquake insurance of her home, and pays a part in points', async ({
  page,
}) => {
  await openSignedIn(page, ...ayse);
  await page.getByText('KONUT', { exact: true }).click();
  await page.getByText('DASK', { exact: true }).click();
  await choose(page, 'GeneralInformation:processType', 'Yenileme işlemi yapmak istiyorum');
  await control(page, 'GeneralInformation:checkBoxComponent').click();
  await control(page, 'GeneralInformation:continueButton').click();
  await page.getByText('Yenilemek için bu alana dokunun').click();
  await control(page, 'ProcessChannelDaskNew:continueButton').click();
  await control(page, 'RenewalPolicyInfo:checkBoxComponent').click();
  await control(page, 'RenewalPolicyInfo:buyInsurance').click();
  await control(page, 'Payment:pointsInput').fill('100');
  await control(page, 'Payment:usePoints').click();
  await expect(page.getByText('1632 ₺')).toBeVisible();
});

test('a new home gets its earthquake insurance first, and no second one after a step back', async ({
  page,
}) => {
  test.slow();
  await openAsNewcomer(page, newTckn(9));
  await page.getByText('KONUT', { exact: true }).click();
  await page.getByText('Konut', { exact: true }).click();
  await introduce(page, 'GeneralInformation');
  await choose(page, 'GeneralInformation:processType', 'Yeni Konut poliçesi yapmak istiyorum');
  await control(page, 'GeneralInformation:grossArea').fill('120');
  await choose(page, 'GeneralInformation:constructionBuildYear', '2011');
  await control(page, 'GeneralInformation:checkBoxComponent').click();
  await control(page, 'GeneralInformation:continueButton').click();
  await control(page, 'PacketService:continueButton').click();

  await control(page, 'SelectAdressType:toggleUavtArea').click();
  await control(page, 'SelectAdressType:uavt').fill('3509012411');
  await control(page, 'SelectAdressType:applyUavt').click();
  await control(page, 'AddressInfo:continue').click();
  await page.getByText(/Kendi Evimde oturuyorum/).click();
  await page.getByText('Hayır', { exact: true }).click();
  await page.getByText('Yok', { exact: true }).click();
  await control(page, 'HousingDetails:continueButton').click();
  await control(page, 'CalculateBonus:calculateButton').click();
  await control(page, 'CalculateBonus:checkBoxComponent').click();
  await control(page, 'CalculateBonus:continueButton').click();
  await control(page, 'Guarantees:continueButton').click();

  await control(page, 'RenewalPolicyInfo:checkBoxComponent').click();
  await control(page, 'RenewalPolicyInfo:buyInsurance').click();
  await page.getByText('Tamam', { exact: true }).click();
  await choose(page, 'BuildingShortInfo:constructionYear', '2007 - 2019');
  await choose(page, 'BuildingShortInfo:totalFloors', '1 - 3 ARASI');
  await control(page, 'BuildingShortInfo:continue').click();
  await typeCard(page);
  await acceptContracts(page);
  await payAtBank(page);
  await control(page, 'PaymentDask:daskContinue').click({ timeout: 20_000 });

  await expect(page.getByText('DASK Poliçeniz Düzenlendi')).toBeVisible();
  await page.getByLabel('Geri').last().click();
  await control(page, 'RenewalPolicyInfo:buyInsurance').click();
  await payWithNewCard(page);
  await expect(page.getByTestId(/^Home:policyCard/)).toHaveCount(2);
});
