/*
 * Answers chat messages about claims by fixed rules. A message is searched first for the number of
 * one of the customer's claims, then for the words of a topic, and failing both gets a list of
 * suggestions. Rows of links offer the next questions, worded so that answerTo understands them.
 */
import type { ILlmResponse } from '../../src/stores/useChatBot.ts';
import { type Claim, claimsOf, progressOf } from './claims.ts';
import type { Customer } from './customers.ts';

type Row = ILlmResponse['list'][number];

const answer = (text: string, list: Row[] = []): ILlmResponse => ({
  default: { text },
  list,
});

const option = (text: string): Row => [{ type: 'link', text, value: text }];

/**
 * These questions must keep matching the topic meant for them and no earlier one. The last is
 * recognised by "araç", as the i flag does not equate "İ" with "i".
 */
const HOW_FAR = 'Hasar dosyalarım ne durumda?';
const DOCUMENTS = 'Eksik belgemi nasıl yüklerim?';
const REPLACEMENT_CAR = 'İkame araç alabilir miyim?';

/** What the assistant knows something about, and how it hears of it. */
const topics: { words: RegExp; answer: (customer?: Customer) => ILlmResponse }[] = [
  { words: /ne durumda|dosya/i, answer: (customer) => answer(...openClaims(customer)) },
  {
    words: /belge|evrak|yükle/i,
    answer: () =>
      answer(
        'Hasar dosyanızı açın. “Hasar Statüsü” sekmesinde eksik belgeleriniz listelenir, her birini oradan yükleyebilirsiniz.',
      ),
  },
  {
    words: /ikame|araç/i,
    answer: () =>
      answer(
        'Kaza sonucu oluşan ve onarımı 48 saatten uzun süren hasarlarda, poliçenizde varsa ikame araç verilir. Ayrıntılar hasar dosyanızın “İkame Araç Bilgileri” sekmesindedir.',
        [option(HOW_FAR)],
      ),
  },
  { words: /teşekkür|sağ ol/i, answer: () => answer('Rica ederim. Geçmiş olsun!') },
];

export function greet(customer?: Customer): ILlmResponse {
  // Brings its own space, so that a visitor without a name reads "Merhaba," and no gap.
  const name = customer ? ` ${customer.record.name}` : '';
  return answer(`Merhaba${name}, hasar işlemlerinizde size nasıl yardımcı olabilirim?`, [
    option(HOW_FAR),
    option(DOCUMENTS),
    option(REPLACEMENT_CAR),
  ]);
}

export function answerTo(message: string, customer?: Customer): ILlmResponse {
  // Has to come before the topics: the links from openClaims contain "dosyam", which the first
  // topic would catch. Only the customer's own claims are searched, so any other number is treated
  // as plain text.
  const named = customer && claimsOf(customer).find((claim) => message.includes(claim.claimNumber));
  if (named) return answer(stateOf(named));
  // The first match wins, so a message with both "dosya" and "belge" gets the list of open claims.
  const topic = topics.find(({ words }) => words.test(message));
  return (
    topic?.answer(customer) ??
    answer('Bunu yanıtlayamıyorum. Şu konularda yardımcı olabilirim:', [
      option(HOW_FAR),
      option(DOCUMENTS),
      option(REPLACEMENT_CAR),
    ])
  );
}

/**
 * Returns the arguments for answer, which the first topic spreads into the call. The rows are left
 * out when nobody is signed in or no claim is open.
 */
function openClaims(customer?: Customer): [text: string, rows?: Row[]] {
  if (!customer) return ['Hasar dosyalarınızı görebilmem için lütfen giriş yapın.'];
  // A claim counts as open as long as it has no reason for closing.
  const open = claimsOf(customer).filter(({ closeReason }) => !closeReason);
  if (open.length === 0) return ['Açık hasar dosyanız bulunmamaktadır.'];
  return [
    'Açık hasar dosyalarınız aşağıdadır. Hangisini merak ediyorsunuz?',
    open.map((claim) => [
      { type: 'text', text: claim.policy.record.policyName, value: '' },
      { type: 'link', text: claim.claimNumber, value: `${claim.claimNumber} numaralı dosyam` },
    ]),
  ];
}

function stateOf(claim: Claim) {
  // One row of text for each line of the claim, below a heading with its number.
  const lines = claim.lines.map((line) => `${line.cover}: ${progressOf(line).longDescription}`);
  return [`${claim.claimNumber} numaralı dosyanız:`, ...lines].join('\n');
}
