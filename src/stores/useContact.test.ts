/*
 * Fills the customer store, loads a second record through setContactDetails, and compares what was
 * replaced with what was kept.
 */
import { type IContact, useContact } from './useContact';

const ayse: IContact = {
  tckn: '10000000146',
  externalContactNumber: '4711',
  name: 'Ayşe',
  lastName: 'Yılmaz',
  emailList: [],
  addresses: [],
  affinities: [],
  contactBankAccountList: [],
  campaignList: [
    { campaignType: 'MAVURO', campaignCode: 'A1', startDate: '01-01-2030', endDate: '31-01-2030' },
  ],
  showLoginPrompt: false,
};

/**
 * Read before a test writes to the store, so that setting it again in beforeEach undoes what the
 * test before it changed.
 */
const initial = useContact.getState();
const branch = { branchCode: '0042', branchName: 'Kadıköy' };

beforeEach(() => useContact.setState(initial));

test('a new record replaces who the customer is, and leaves photo, branch and vouchers', () => {
  useContact.setState(ayse);
  useContact.getState().setAddresses([{ freeFormatAddress: 'Moda' }]);
  useContact.getState().setProfilePhoto('https://photos.example/ayse.jpg');
  useContact.getState().setKormoBranch(branch);

  // This record has an empty campaignList, but detailsOf does not copy that field, so voucher A1
  // has to survive. Its empty addresses are copied and replace "Moda".
  useContact.getState().setContactDetails({ ...ayse, name: 'Ayşe Nur', campaignList: [] });

  const contact = useContact.getState();
  expect(contact.name).toBe('Ayşe Nur');
  expect(contact.addresses).toEqual([]);
  expect(contact.profilePhoto).toBe('https://photos.example/ayse.jpg');
  expect(contact.kormoBranchInfo).toEqual(branch);
  expect(contact.campaignList).toEqual(ayse.campaignList);
});
