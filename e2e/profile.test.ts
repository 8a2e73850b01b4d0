/*
 * Walks one customer through his profile in a single session: a new picture, an email address
 * added and deleted, a changed phone number, and a relative registered for the partner bank. The
 * steps build on each other, so their order matters. The picture taken at the start is looked for
 * again at the very end, in the header of the home screen, through the same locator that opened
 * the profile.
 */
import { expect } from '@playwright/test';
import { burak, chooseDay, followLater, openAsNewcomer, zeynep } from './app.ts';
import { choose, control } from './purchase.ts';
import { test } from './test.ts';

test('a customer looks after his data, and names a relative to the partner bank', async ({
  page,
}) => {
  await openAsNewcomer(page, ...burak);
  const profileButton = page.getByTestId('HeaderWithHamburger:profileButton');
  await profileButton.click();

  await control(page, 'MainProfile:avatar').click();
  await page.getByText('Fotoğraf Çek').click();
  // The picture of the camera, and then that of the customer.
  await expect(page.locator('video')).toHaveJSProperty('readyState', 4);
  // With readyState 4 the video has enough data to play, so there is a frame to capture.
  await page.getByText('SNAP').click();
  await expect(control(page, 'MainProfile:avatar').locator('img[src*="/files/"]')).toBeAttached();

  await page.getByText('İletişim Bilgileri').click();
  // The match is anchored: 'addEmail' finds 'ContactInformation:addEmail', also with a slash and
  // digits after it, but not 'ContactInformation:addEmailModalEmail'.
  const contact = (name: string) => control(page, `ContactInformation:${name}`);
  await contact('addEmail').click();
  await contact('addEmailModalEmail').fill('yeni@ornek.com');
  await contact('addEmailModalAddButton').click();
  await contact('successModalContinue').click();
  await contact('phoneNumber').fill('5308888888');
  await contact('updateButton').click();
  await contact('successModalCloseButton').click();
  await contact('deleteEmail').click();
  await contact('emailModalContinue').click();
  await expect(contact('deleteEmail')).toBeHidden();
  // Deleting the address must leave the number saved before it untouched.
  await expect(contact('phoneNumber')).toHaveValue('5308888888');

  await followLater(page, '/tulvarProfile');
  await control(page, 'MembershipInfo:tulvarBankMembershipAddRelative').click();
  const relative = (name: string) => control(page, `TulvarBankMembership:${name}`);
  await relative('addRelative').click();
  await choose(page, 'TulvarBankMembership:relation', 'Tulvar bankası - Çalışan Eşi');
  await relative('tckn').fill(zeynep[0]);
  await relative('phoneNumber').fill('5309999999');
  await chooseDay(relative('birthDate'), '5 Mart 1990');
  await relative('updateButton').click();
  await page.getByText('Ana Sayfaya Dön').click();
  await expect(profileButton.locator('img[src*="/files/"]')).toBeAttached();
});
