import type { IServiceRequest } from '../../navigation/routes/damageReport';
import { type ICreateIssueRequest, senderOf, sentBy } from '../../services/issues';
import type { KnownPerson } from '../../stores';
import { toTurkishTitleCase } from '../../toTurkishTitleCase';

/** What the insurer is asked for, in the name of the customer who is signed in. */
export function issueOf(
  customer: KnownPerson,
  request: IServiceRequest,
  message: string,
): ICreateIssueRequest {
  const sender = senderOf(customer);
  return {
    ...sentBy(sender),
    // The insurer wants the address of a service request even where it is empty.
    customerEmail: sender.email,
    categoryId: request.demand.key,
    issueDescription: `${sender.tckn} TC'li kullanıcı ${described(request)} Müşteri mesajı: ${message}${placeOf(request)}`,
  };
}

const described = ({ policyNo, demand }: IServiceRequest) =>
  `${policyNo}no'lu poliçe için ${toTurkishTitleCase(demand.title)} talebinde bulunmaktadır.`;

const placeOf = ({ address, coordinates }: IServiceRequest) =>
  address ? `. Adres: ${address}(Koordinat: ${coordinates})` : '';
