import { serve } from '@hono/node-server';
import { sampleCustomers } from './data/customers.ts';
import { server } from './server.ts';
import { say } from './terminal.ts';

const port = Number(process.env.PORT ?? 8080);

serve({ fetch: server.fetch, port }, () => {
  say(`The development back-end answers at http://localhost:${port}. Sign in there as:`);
  for (const { customer, shows } of sampleCustomers) {
    const { tckn, phoneNumber, name, lastName } = customer.record;
    say(`  ${tckn}  ${phoneNumber.phoneNumber}  ${name} ${lastName} ${shows}`);
  }
  say('The SMS code is 123456. Any other valid TCKN can register.');
}).on('error', (error: NodeJS.ErrnoException) => {
  const taken = error.code === 'EADDRINUSE';
  say(
    taken
      ? `Port ${port} is taken: end what runs there, or choose another one with the variable PORT.`
      : `The development back-end cannot start: ${error.message}`,
  );
  process.exitCode = 1;
});
