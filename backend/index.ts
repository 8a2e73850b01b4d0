/*
 * Starts two servers in one process, the card bank and the back-end, and prints what a developer
 * needs to try the app. Customers, most plates and the chip come from the sample data. The other
 * hints are fixed texts, which have to be changed together with the code they describe.
 */
import { serve } from '@hono/node-server';
import { cardBank } from './cardBank.ts';
import { sampleCustomers } from './data/customers.ts';
import { GIFTED_CHIP } from './data/pets.ts';
import { knownVehicles } from './data/vehicles.ts';
import { BANK_PORT, PORT } from './ports.ts';
import { server } from './server.ts';
import { say } from './terminal.ts';

/**
 * Node reports a port in use by an error event with the code EADDRINUSE. Both servers end up here,
 * and the exit stops the whole process, so neither of them runs on without the other.
 */
const fail = (error: NodeJS.ErrnoException & { port?: number }) => {
  const taken = error.code === 'EADDRINUSE';
  say(
    taken
      ? `Port ${error.port} is taken: end what runs there, or choose another one with the variable PORT.`
      : `The development back-end cannot start: ${error.message}`,
  );
  process.exit(1);
};

serve({ fetch: cardBank.fetch, port: BANK_PORT }).on('error', fail);

// The hints are printed from the callback, once the port is open, so they do not appear if it is
// taken.
serve({ fetch: server.fetch, port: PORT }, () => {
  say(`The development back-end answers at http://localhost:${PORT}. Sign in there as:`);
  for (const { customer, shows } of sampleCustomers) {
    const { tckn, phoneNumber, name, lastName } = customer.record;
    say(`  ${tckn}  ${phoneNumber.phoneNumber}  ${name} ${lastName} ${shows}`);
  }
  say('The SMS code is 123456. Any other valid TCKN can register.');
  say('Plates to try, with their registration numbers:');
  for (const [plate, { registration, shows }] of Object.entries(knownVehicles)) {
    // A plate without a text in shows is left out of the list. Padding to eight characters aligns
    // the columns.
    if (shows) say(`  ${plate.padEnd(8)}  ${registration}  ${shows}`);
  }
  say('  34YOK1    nobody knows: the car is typed in by hand. Every other plate has a car, too.');
  say('The QR code on its registration document, for the customer who has bought the car:');
  say(`  http://localhost:${PORT}/files/registration/11111111110/35IZM35`);
  say('Cards to pay with: 4111 1111 1111 1111 also in instalments, 5555 5555 5555 4444 at once.');
  say('The campaign code is POLIKSA10.');
  say(`A plan for the pet with the chip ${GIFTED_CHIP} is a gift for holders of the pet card.`);
  say('Who is 170 cm tall and weighs 170 kg gets no health insurance.');
}).on('error', fail);
