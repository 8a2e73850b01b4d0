/*
 * Checks that a damage card offers its details link only for an empty closingType; a closing text
 * and undefined both leave it out.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { DemandCard } from './DemandCard';

test.each([
  { closingType: '', leadsOn: true },
  { closingType: 'Tazminat Ödenerek Kapatıldı.', leadsOn: false },
  { closingType: undefined, leadsOn: false },
])(
  'a claim file closed as "$closingType" leads to its details: $leadsOn',
  async ({ closingType, leadsOn }) => {
    const open = jest.fn();
    await render(
      <DemandCard
        type="DamageCard"
        demand={{ title: 'KASKO', progress: 'İncelemede', fileNumber: 3465756, closingType }}
        onDetailsPress={open}
      />,
    );
    expect(screen.getByText(/3465756/)).toBeVisible();
    // No date was given, so its label must be missing too, and the closing text itself is not
    // shown.
    expect(screen.queryByText(/Tarihi:|Kapatıldı/)).toBeNull();
    const link = screen.queryByText('Detaylar');
    // Without a link nothing is pressed, and the expected count is 0.
    if (link) await fireEvent.press(link);
    expect(open).toHaveBeenCalledTimes(leadsOn ? 1 : 0);
  },
);
