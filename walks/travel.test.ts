/*
 * Takes a journey abroad as far as the payment button, then enters a second sale through a link,
 * for flight delays, and pays for that one.
 */
import { choose, fill, followLink, inDays, pay, pickDay, press, see, signIn } from './customer';

test('a customer insures a journey, and her flight against delays', async () => {
  await signIn();
  await press('SEYAHAT');
  await press('Yurt Dışı Seyahat');
  await press('TravelAbroad:checkBoxComponent');
  await press('TravelAbroad:continue');
  await press('TravelerInformation:continue');
  await pickDay('DateAndCountry:departureDate', inDays(100));
  // Both days are counted rather than written as dates: 107 less 100 makes a journey of 7 days.
  await pickDay('DateAndCountry:returnDate', inDays(107));
  await choose('DateAndCountry:countryToTravel', 'İtalya');
  await press('DateAndCountry:continue');
  await press('PersonAndTravelInfo:continue');
  await press('ChoosePolicy:packageSelectButton');
  await press('AdditionalGuarantee:continue');
  await see('Payment:payButton');

  // The journey stays unpaid, and the link is followed while its payment page is still open.
  await followLink('/push?redirect=srd-sales');
  await press('Serdo:checkBoxComponent');
  await press('Serdo:continue');
  await fill('FlightInfo:flightNumber', 'VL 1923');
  await choose('FlightInfo:departureAirport', 'İstanbul Havalimanı');
  await choose('FlightInfo:arrivalAirport', 'Roma Fiumicino');
  await press('FlightInfo:continue');
  await press('GuaranteeInfo:continue');
  await fill('IbanInfo:ibanNumber', 'TR330006100519786457841326');
  await press('IbanInfo:continue');
  await pay();
});
