/*
 * Signs customers in by TCKN and phone number, and then by a code. The sign-in and registration
 * routes find or create the customer and return his contact number, by which completeLogin finds
 * him again and exchanges the code for tokens. Renewing and ending a session is left to the
 * session module. The routes share the set unreached: registration adds a new customer, the right
 * code removes him, and in between his phone number can still change.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type {
  IDeviceRegistration,
  IRegistration,
  ISignInAnswer,
  ITokenAnswer,
} from '../src/services/login.ts';
import type { LoginCredentials } from '../src/stores/useAuth.ts';
import { type Customer, customerWithNumber, customerWithTckn, register } from './data/customers.ts';
import { maskedPhone } from './data/masks.ts';
import { nextIssueNumber } from './data/numbers.ts';
import { refuse } from './refusal.ts';
import { agencyAndChannel, filledText, flag, json, tckn, text, upload } from './request.ts';
import { endSession, renewSession, startSession } from './session.ts';

const smsCode = '123456';

const credentials = json<LoginCredentials>({ tckn, phoneNumber: filledText });

/**
 * The birth date has the day first and the time at midnight, such as 05-09-1990T00:00:00.
 */
const registration = json<IRegistration>({
  tckn,
  phoneNumber: filledText,
  birthDate: z.string().regex(/^\d\d-\d\d-\d{4}T00:00:00$/),
  email: text.optional(),
});

export const login = new Hono()
  .post('/doLogin', credentials, (c) => c.json(codeSentTo(known(c.req.valid('json')))))

  .post('/verifyLogin', credentials, (c) => c.json(codeSentTo(known(c.req.valid('json')))))

  .post('/registerUser', agencyAndChannel, registration, (c) =>
    c.json(codeSentTo(knownOrNew(c.req.valid('json')))),
  )

  .post('/registerYdsUser', agencyAndChannel, registration, (c) =>
    c.json(codeSentTo(knownOrNew(c.req.valid('json')))),
  )

  .post(
    '/completeLogin',
    json({ verificationCode: text, externalContactNumber: text }),
    async (c) => {
      const { verificationCode, externalContactNumber } = c.req.valid('json');
      const customer = customerWithNumber(externalContactNumber) ?? refuseUnknown();
      // A wrong code is an ordinary answer with empty tokens, not a refusal. The customer stays in
      // unreached, so he can still sign in with a corrected number.
      if (verificationCode !== smsCode) {
        return c.json<ITokenAnswer>({ wrongVerificationCode: true, token: '', refreshToken: '' });
      }
      // From here on, known refuses any other phone number for this customer.
      unreached.delete(customer);
      const tokens = await startSession(customer);
      return c.json<ITokenAnswer>({ wrongVerificationCode: false, ...tokens });
    },
  )

  .post(
    '/refreshToken',
    json({ deviceId: text, refreshToken: text, externalContactNumber: text }),
    async (c) => c.json(await renewSession(c.req.valid('json').refreshToken)),
  )

  .post('/logout', json({ token: text, refreshToken: text }), (c) => {
    endSession(c.req.valid('json'));
    return c.json({});
  })

  .post('/version', json({ currentVersion: text }), (c) => c.json({ updateRequired: false }))

  .post(
    '/saveDevice',
    json<IDeviceRegistration>({
      deviceId: filledText,
      deviceDetail: text,
      externalContactNumber: filledText,
      oneSignalToken: text.optional(),
      loginStatus: flag,
    }),
    (c) => c.json({}),
  )

  .post('/updateDeviceLoginStatus', json({ deviceId: filledText, loginStatus: flag }), (c) =>
    c.json({}),
  )

  .post(
    '/createMipIssue',
    upload(
      { files: 'file', details: 'request' },
      { customerTckn: tckn, customerPhoneNumber: filledText },
    ),
    (c) => {
      const { files, details } = c.req.valid('form');
      if (files.length === 0) refuse('Lütfen kimliğinizle çektiğiniz fotoğrafı ekleyiniz.');
      if (!customerWithTckn(details.customerTckn)) refuseUnknown();
      return c.json({ issueID: nextIssueNumber() });
    },
  );

/** Customers who have registered, and can correct their number until a code has reached them. */
const unreached = new Set<Customer>();

/**
 * Returns the customer if the phone number is his. One who is still in unreached may have mistyped
 * it: if he registered with 5301111111 and now gives 5302222222, he passes, and the new number
 * replaces the old one.
 */
function known({ tckn, phoneNumber }: LoginCredentials) {
  const customer = customerWithTckn(tckn) ?? refuseUnknown();
  const { phoneNumber: own } = customer.record.phoneNumber;
  // The number may be given in full or in the form that maskedPhone makes of it.
  if (phoneNumber === own || phoneNumber === maskedPhone(own)) return customer;
  if (!unreached.has(customer)) {
    refuse(
      'Girdiğiniz telefon numarası ile sistemimizde kayıtlı telefon numaranız eşleşmemektedir.',
      { exceptionCode: 'GD2000640', mistake: `${tckn} has another phone number` },
    );
  }
  // Changes the record in place, so the next sign-in is compared with the new number.
  customer.record.phoneNumber.phoneNumber = phoneNumber;
  return customer;
}

/**
 * A TCKN that is registered already is treated as a sign-in, so registering twice makes no second
 * customer. A different number is then refused, unless the customer is still in unreached.
 */
function knownOrNew(person: IRegistration) {
  if (customerWithTckn(person.tckn)) return known(person);
  const customer = register(person);
  unreached.add(customer);
  return customer;
}

/**
 * Builds the answer and sends no message, since the code is a constant.
 */
const codeSentTo = ({ record, verified }: Customer): ISignInAnswer => ({
  externalContactNumber: record.externalContactNumber,
  verified,
});

const refuseUnknown = () =>
  refuse('Sistemimizde kaydınız bulunmamaktadır. Lütfen kayıt olunuz.', {
    exceptionCode: 'GD2000633',
  });
