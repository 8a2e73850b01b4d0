/*
 * Runs movementTexts and policyTypeOf over one table of point movements. Each row changes a few
 * fields of a common base movement and lists the title, amount, note and policy type expected of
 * it. Colour and strike-through are not compared.
 */
import type { IPointMovement } from '../../stores';
import { movementTexts, policyTypeOf } from './movementTexts';

/**
 * The base has different figures for earned and spent points, 60 and 40, so that a row shows which
 * of the two its amount was taken from.
 */
const movement = (more: Partial<IPointMovement>): IPointMovement => ({
  date: '2026-03-01T10:00:00Z',
  status: 'ACTIVE',
  pointEventName: 'issue_policy',
  campaignDefinition: 'Kasko alımı',
  earnedPoints: 60,
  points: 40,
  policyTypeName: 'KASKO',
  ...more,
});

const returned = '*  Puanlarınız cüzdanınıza iade edilmiştir.';

// The first element of a row holds the changed fields, the other four are compared in the order of
// the array below. Undefined stands for a text that is left out.
test.each<[Partial<IPointMovement>, ...(string | undefined)[]]>([
  [{ status: 'ACTIVE' }, 'Kasko alımı', '+ 60 Puan', undefined, 'KASKO'],
  [{ status: 'ZERO', earnedPoints: 0 }, 'Kasko alımı', '+ 0 Puan', undefined, 'KASKO'],
  [{ status: 'USED' }, 'Kasko alımı', '- 40 Puan', undefined, 'KASKO'],
  [
    { status: 'USED', campaignDefinition: '', pointEventName: 'gift' },
    'Puan Dönüştürme',
    '- 40 Puan',
    undefined,
    'KASKO',
  ],
  [{ status: 'CANCELLED' }, 'Poliçe İptali', '- 40 Puan', returned, 'KASKO'],
  [{ status: 'POLICY_CANCELLED' }, 'Poliçe İptali', undefined, returned, 'KASKO'],
  [
    { status: 'EXPIRED', pointEventName: 'campaign' },
    'Kasko alımı',
    '- 40 Puan',
    '*  Puanınızın geçerlilik süresi dolmuştur.',
    undefined,
  ],
  [
    { status: 'PENDING', pointEventName: null },
    'Kasko alımı',
    undefined,
    '*  Puanınız işlem tarihinden 1 ay sonra yüklenecektir.',
    undefined,
  ],
  [
    { status: 'USED', pointEventName: 'tarvo_casco', campaignDefinition: null },
    'Tarvo Kasko Puan Dönüştürme',
    '- 40 Puan',
    undefined,
    undefined,
  ],
  [{ pointEventName: 'tarvo_casco' }, 'Tarvo Kasko Km Bildirme', '+ 60 Puan', undefined, undefined],
])('%o reads %s, %s, %s, %s', (more, title, amount, note, policyType) => {
  const texts = movementTexts(movement(more));
  expect([texts.title, texts.amount, texts.note, policyTypeOf(movement(more))]).toEqual([
    title,
    amount,
    note,
    policyType,
  ]);
});
