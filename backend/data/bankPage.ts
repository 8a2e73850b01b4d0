/*
 * Renders the HTML for a card payment that is confirmed at the bank, from the placed order alone.
 * The customer's browser first gets a form that submits itself and carries the formId to the bank;
 * the confirmation page then shows the payment, counts down the time left and posts a decision to
 * the bank's own server. A script in that page keeps the formId in a cookie and a device number in
 * localStorage, so that later requests can be matched to the payment and the browser. The farewell
 * and the confirmation share one shell for header and styles.
 */
import { html, raw } from 'hono/html';
import type { PlacedOrder } from './orders.ts';

/**
 * Two decimals at least, with Turkish separators: 1500 becomes 1.500,00.
 */
const lira = new Intl.NumberFormat('tr-TR', { minimumFractionDigits: 2 });
/**
 * The zone is fixed, so the time shown does not depend on where the server runs.
 */
const moment = new Intl.DateTimeFormat('tr-TR', {
  dateStyle: 'short',
  timeStyle: 'short',
  timeZone: 'Europe/Istanbul',
});

/** What the insurer has for the browser of a customer who pays: it leads him to his bank. */
export const wayToBank = ({ formId }: PlacedOrder, bank: string) => html`<!doctype html>
  <form method="post" action="${bank}"><input type="hidden" name="formId" value="${formId}" /></form>
  <script>
    document.forms[0].submit();
  </script>`;

/**
 * Where the customer confirms a payment. Like those of real banks the page keeps something in the browser
 * and asks its own server, and knows nothing of the app around it.
 */
export function bankPage({ formId, card, choice, payable, endsAt }: PlacedOrder, fault = '') {
  // The page gets a duration and not the end itself, because the browser's clock may differ from
  // the server's. With 90,500 ms to go this is 91; after the end it is negative, which the
  // script's count turns into 0:00 and a locked form.
  const secondsLeft = Math.ceil((endsAt - Date.now()) / 1000);
  // Enter in the code field acts as the first submit button, so "approve" has to stay ahead of the
  // other decisions; the phone button has type "button" and sends nothing by itself. It posts to
  // /notification, then asks there once a second until the answer is falsy, and puts a message in
  // place of the form. The form is locked with inert and not with disabled fields, since disabled
  // ones would be left out of what is submitted.
  return page(
    card.bankName,
    html`
      <h1>Güvenli Ödeme</h1>
      <dl>
        ${row('İşyeri', 'VELMİRA SİGORTA')}
        ${row('Açıklama', payable.name)}
        ${row('Tutar', `${lira.format(Number(choice.mainDescriptionExtCode))} TL`)}
        ${row('Ödeme', choice.value)}
        ${row('Kart', inGroups(card.cardNumber))}
        ${row('Tarih', moment.format(new Date()))}
      </dl>
      <p>Kalan süre <output id="left"></output></p>
      <form method="post" action="/decision">
        <input type="hidden" name="device" />
        <label>
          Telefonunuza gelen SMS kodu
          <input name="code" inputmode="numeric" autocomplete="one-time-code" />
        </label>
        <strong role="alert">${fault}</strong>
        <button name="decision" value="approve" class="main">Onayla</button>
        <button type="button" id="phone">Mobil uygulamada onayla</button>
        <button name="decision" value="reject">Reddet</button>
        <button name="decision" value="wrongCvv" class="link">CVV hatalı</button>
      </form>
      <small>Deneme bankası: kartınızdan para çekilmez. Yanıt vermezseniz süre dolar.</small>
      <script>
        const form = document.forms[0];
        document.cookie = 'payment=${formId}';
        localStorage.device ??= Math.random();
        form.device.value = localStorage.device;

        const isOpen = async () => (await fetch('/notification')).json();
        document.getElementById('phone').addEventListener('click', async () => {
          form.inert = true;
          await fetch('/notification', { method: 'POST' });
          while (await isOpen()) await new Promise((resolve) => setTimeout(resolve, 1000));
          form.replaceWith('Mobil uygulamadaki onayınız alındı.');
        });

        const end = Date.now() + ${secondsLeft} * 1000;
        const count = () => {
          const left = Math.max(0, Math.round((end - Date.now()) / 1000));
          document.getElementById('left').textContent =
            Math.floor(left / 60) + ':' + String(left % 60).padStart(2, '0');
          if (left === 0) form.inert = true;
        };
        count();
        setInterval(count, 1000);
        form.addEventListener('submit', () => (form.inert = true));
      </script>
    `,
  );
}

/** Stays until the app takes the page away. */
export const bankFarewell = ({ card }: PlacedOrder) =>
  page(
    card.bankName,
    html`
      <h1>Teşekkür ederiz</h1>
      <p>İşleminiz sona erdi. Velmira Sigorta'ya yönlendiriliyorsunuz.</p>
    `,
  );

/**
 * The html tag escapes both texts, and its result is put into the page without being escaped
 * again.
 */
const row = (name: string, value: string) => html`<div><dt>${name}</dt><dd>${value}</dd></div>`;

/**
 * A space follows each four characters that have another one after them, so none trails at the
 * end: 411111******1111 becomes 4111 11** **** 1111.
 */
const inGroups = (cardNumber: string) => cardNumber.replace(/.{4}(?=.)/g, '$& ');

/**
 * The content must come from the html tag, as a plain string would be escaped and show its tags as
 * text. The constant style stands further down, which works because it is read when a page is
 * built, after the module has loaded.
 */
const page = (bankName: string, content: ReturnType<typeof html>) => html`<!doctype html>
  <html lang="tr">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${bankName} 3D Secure</title>
      <style>${raw(style)}</style>
    </head>
    <body>
      <header>
        <svg viewBox="0 0 24 24" aria-hidden="true">
          <path d="M12 2 2 8v2h20V8zM4 12v7h3v-7zm6.5 0v7h3v-7zm6.5 0v7h3v-7zM2 21v2h20v-2z" />
        </svg>
        <strong>${bankName}</strong>
        <span>3D Secure</span>
      </header>
      <main>${content}</main>
    </body>
  </html>`;

/**
 * The alert is hidden by :empty, which matches only while no space or line break stands between
 * its tags in the page. Digits of equal width keep the countdown from jiggling, and form[inert]
 * dims the form once the script locks it.
 */
const style = `
  * { box-sizing: border-box; margin: 0 }
  body { font: 15px/1.45 system-ui, sans-serif; color: #1d2b36; background: #eef3f4 }
  header { display: flex; align-items: center; gap: 10px; padding: 16px 20px; color: #fff; background: #0b5d5e }
  header svg { width: 26px; fill: #ffd58a }
  header strong { flex: 1; font-size: 17px }
  header span { padding: 3px 8px; border: 1px solid #ffffff80; border-radius: 4px; font-size: 12px }
  main { display: grid; gap: 16px; max-width: 440px; margin: 16px auto; padding: 20px; background: #fff; border-radius: 10px }
  h1 { font-size: 19px }
  dl div { display: flex; justify-content: space-between; gap: 16px; padding: 8px 0; border-bottom: 1px solid #e3eaec }
  dt { color: #5b6d78 }
  dd { text-align: right; font-weight: 600; overflow-wrap: anywhere }
  output { font-weight: 600; font-variant-numeric: tabular-nums }
  form { display: grid; gap: 10px }
  label { display: grid; gap: 4px }
  input { min-height: 48px; padding: 0 12px; font: inherit; font-size: 18px; letter-spacing: 4px; border: 1px solid #5b6d78; border-radius: 8px }
  [role=alert] { color: #b3261e }
  [role=alert]:empty { display: none }
  form[inert] { opacity: .45 }
  button { min-height: 48px; font: inherit; font-weight: 600; color: #0b5d5e; background: #fff; border: 1px solid #0b5d5e; border-radius: 8px; cursor: pointer }
  button.main { color: #fff; background: #0b5d5e }
  button.link { border-color: transparent; text-decoration: underline }
  small { color: #5b6d78 }
`;
