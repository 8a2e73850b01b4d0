/*
 * Prices insurance against online risks for a customer found by his identity number. The answer
 * carries the covers to show, the premium, the ways to pay it, and the id of a quote made from the
 * same terms.
 */
import { Hono } from 'hono';
import type { ICyberPremium, ICyberPremiumRequest } from '../src/services/cyberRisk.ts';
import { customerWithTckn } from './data/customers.ts';
import { today } from './data/dates.ts';
import { quote } from './data/quotes.ts';
import { waysToPay } from './data/waysToPay.ts';
import { refuse } from './refusal.ts';
import { agencyAndChannel, json, number } from './request.ts';

/**
 * One price feeds the shown premium, the quote and the instalments, which keeps the three in step.
 */
const PREMIUM = 349.5;

/**
 * Turns pairs of title and value into the nested form that the answer needs. Two pairs give two
 * entries in clauseValueDto, in the order written.
 */
const clause = (clauseName: string, ...limits: [title: string, value: string][]) => ({
  clauseName,
  clauseValueDto: limits.map(([clauseValueTitle, clauseValue]) => ({
    clauseValueTitle,
    clauseValue,
  })),
});

/** Insurance against what can happen to somebody on the internet. */
export const cyberRisk = new Hono()
  .post(
    '/calculate-premium',
    agencyAndChannel,
    json<ICyberPremiumRequest>({ identifierValue: number }),
    (c) => {
      // The identity number arrives as a number but customers are looked up by text, hence the
      // conversion. An unknown one is refused before any quote is made.
      const owner =
        customerWithTckn(String(c.req.valid('json').identifierValue)) ??
        refuse('Müşteri kaydı bulunamadı.');
      // The quote receives the function waysToPay itself, while availableInstallments holds its
      // result for 349.5.
      const answer: ICyberPremium = {
        productCover: [
          clause(
            'Kimlik Hırsızlığı',
            ['Olay başına limit', '15.000 TL'],
            ['Yıllık limit', '30.000 TL'],
          ),
          clause(
            'Online Alışveriş Güvencesi',
            ['Olay başına limit', '5.000 TL'],
            ['Yıllık olay sayısı', '2'],
          ),
          clause('Dijital İtibarın Korunması', ['Yıllık limit', '20.000 TL']),
        ],
        clauseNameLegalConsultationKey: 'Hukuki Danışmanlık',
        clauseNameLegalConsultationValue:
          'İnternet üzerinden uğranan zararlarda telefonla hukuki danışmanlık hizmeti verilir.',
        clauseNamePersonalPasswordStealingKey: 'Kişisel Şifrelerin Çalınması',
        clauseNamePersonalPasswordStealingValue:
          'Çalınan şifrelerle yapılan işlemlerden doğan zararlar yıllık limit dahilinde karşılanır.',
        grossPremium: PREMIUM,
        paymentCacheId: quote({
          owner,
          terms: { product: '483', starts: today(), premium: PREMIUM },
          waysToPay,
        }),
        availableInstallments: waysToPay(PREMIUM),
      };
      return c.json(answer);
    },
  )

  .post('/cancel-policy', (c) => c.json({}));
