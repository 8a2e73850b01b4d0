import { type Context, Hono } from 'hono';
import { getCookie } from 'hono/cookie';
import { csrf } from 'hono/csrf';
import { bankFarewell, bankPage } from './data/bankPage.ts';
import { decide, isAtBank, placedOrder } from './data/orders.ts';

const SMS_CODE = '123456';
const UNTIL_APPROVED = 3000;

const customersOrder = (c: Context) => placedOrder({ formId: getCookie(c, 'payment') ?? '' });

/** The bank of the customer's card, where he confirms what he pays. Its server is not the insurer's. */
export const cardBank = new Hono()
  /** Whoever sells something sends his customers here. */
  .post('/', async (c) => {
    const { formId } = await c.req.parseBody();
    const placed = placedOrder({ formId: String(formId) });
    return c.html(isAtBank(placed) ? bankPage(placed) : bankFarewell(placed));
  })

  /** From here on it takes forms from its own pages only. */
  .use(csrf())

  .post('/decision', async (c) => {
    const { decision, code, device } = await c.req.parseBody();
    const placed = customersOrder(c);
    if (!device) return c.html(bankPage(placed, 'Tarayıcınız tanınamadı.'));
    if (decision === 'approve' && code !== SMS_CODE) {
      return c.html(bankPage(placed, `SMS kodu hatalı. Deneme bankasının kodu ${SMS_CODE}.`));
    }
    decide(placed, decision);
    return c.html(bankFarewell(placed));
  })

  /** The customer approves on his phone, a little later. */
  .post('/notification', (c) => {
    const placed = customersOrder(c);
    setTimeout(() => decide(placed, 'approve'), UNTIL_APPROVED);
    return c.body(null, 204);
  })

  .get('/notification', (c) => c.json(isAtBank(customersOrder(c))));
