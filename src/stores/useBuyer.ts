import { type Area, openAreas } from './areas';
import { createStore } from './createStore';
import { detailsOf, type IContact, nobody, type Person, useContact } from './useContact';

/** Whom the forms of an area have looked up: a visitor, or somebody for whom the customer buys. */
export const useLookedUp = createStore(
  'useLookedUp',
  (): { person: Person | undefined } => ({ person: undefined }),
  ({ get, set }) => {
    const changePerson = (details: Partial<Person>) =>
      set({ person: { ...(get().person ?? nobody()), ...details } });

    return {
      changePerson,
      clearContactStore: () => set({ person: undefined }),
      setOnlyTckn: (tckn: string) => changePerson({ tckn }),
      setContactDetails(record: IContact) {
        if (isCustomer(record.tckn)) {
          useContact.getState().setContactDetails(record);
          set({ person: undefined });
        } else {
          changePerson(detailsOf(record));
        }
      },
    };
  },
);

const isCustomer = (tckn: string) => tckn !== '' && useContact.getState().tckn === tckn;

/** Who buys: the customer who has signed in, unless a form of this area has looked up somebody else. */
export function useBuyer(): Person {
  const { person } = useLookedUp();
  const customer = useContact();
  return person ?? customer;
}

/** Who buys in the area, as it is known by now. */
export const buyer = (area: Area): Person => useLookedUp.in(area).person ?? useContact.getState();

/** Takes over what has become known of somebody, whether he is the customer or buys somewhere. */
export function keepDetails(tckn: string, details: Partial<Person>) {
  if (isCustomer(tckn)) {
    const { isMissing } = useContact.getState();
    useContact.setState({ ...details, isMissing: isMissing && !details.externalContactNumber });
  }
  for (const area of openAreas) {
    const { person, changePerson } = useLookedUp.in(area);
    if (person?.tckn === tckn) changePerson(details);
  }
}
