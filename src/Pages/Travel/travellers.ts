import { type IContact, type IContactInfo, useTempTravelStore } from '../../stores';

/** The customer, who always travels. */
export const generateIContactInfo = (customer: IContact): IContactInfo => ({
  name: customer.name,
  surname: customer.lastName,
  email: customer.email?.email ?? '',
  phone: customer.phoneNumber?.phoneNumber ?? '',
  tckn: customer.tckn,
  contactNumber: customer.externalContactNumber,
});

export const isExistInStore = (tckn: string) =>
  useTempTravelStore.inFront().travellerList.some((traveller) => traveller.tckn === tckn);

export function addNewContactToTravellerList(guest: IContactInfo) {
  const { travellerList, setTravellerList } = useTempTravelStore.inFront();
  setTravellerList([...travellerList, guest]);
}
