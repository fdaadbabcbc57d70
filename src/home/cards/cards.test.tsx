import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { InsuranceButtonModel } from '@/policies/model/cards/insuranceButton';
import { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';
import { QuotationCard } from './QuotationCard';
import { RefundCard } from './RefundCard';
import { WellnessCard } from './WellnessCard';

const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }));

test.each([
  ['A1', 1234.5, 'N. polizza: A1 Premio: 1.234,50 €'],
  ['', undefined, ' Premio: '],
])(
  'the screen reader label of a quotation contains its number "%s" and its price %s',
  (NumeroPolizza, premium, told) => {
    const button = new InsuranceButtonModel({
      ChiavePolizza: 'K',
      Tipo: 'BTT_RIPR_EMISSIONE',
      InfoAddizionali: [],
    });
    const record = {
      ChiavePolizza: 'K',
      NomeProdotto: 'Guida Serena',
      NumeroPolizza,
      PremioLordoAnnuo: premium,
    };
    const onPress = jest.fn();
    render(<QuotationCard model={{ ...new InsuranceCardModel(record), button }} onPress={onPress} />);
    expect(screen.getByRole('group').getAttribute('aria-label')).toBe(`Elemento scrollabile ${told}`);
    press("Concludi l'acquisto");
    expect(onPress).toHaveBeenCalledWith(button, 'K');
  },
);

test.each([
  [false, 'Bonivel'],
  [true, 'Un Premio Speciale per Te'],
])('the card of vouchers (special: %s) has the title "%s"', (isSpecial, title) => {
  const onPress = jest.fn();
  render(<RefundCard isSpecial={isSpecial} onPress={onPress} value="40,00" />);
  expect(screen.getByText(title)).toBeTruthy();
  press('Elemento scrollabile Bonivel Voucher del valore di: 40,00 €');
  expect(onPress).toHaveBeenCalled();
});

type Wellness = ComponentProps<typeof WellnessCard>;

test.each<[string, Partial<Wellness>, string[], boolean]>([
  ['invites the customer to join', {}, ['Attiva il servizio', 'Il programma ti dà diritto'], true],
  [
    'invites the customer to join on a phone',
    { isUnsupportedDevice: true },
    ['Attiva il servizio su uno smartphone'],
    false,
  ],
  [
    'shows the points',
    { active: true, points: 1234.6 },
    ['1.235 Punti movimento', 'per il tuo sconto: 765'],
    false,
  ],
  ['shows the points on a tablet', { isUnsupportedDevice: true, points: 1 }, ['1 Punti movimento'], false],
  ['shows that no points are missing', { active: true, points: 2000 }, ['per il tuo sconto: 0'], false],
  [
    'congratulates the customer above 2000 points',
    { active: true, points: 2001 },
    ['Hai raggiunto il tuo obiettivo!'],
    false,
  ],
])('the card of the walking programme %s', (_, props, texts, canBePressed) => {
  const onPress = jest.fn();
  const rest = { points: 0, totalPoints: 2000, active: false, loading: false, isUnsupportedDevice: false };
  render(<WellnessCard {...rest} {...props} onPress={onPress} />);
  const card = screen.getByRole('button', { name: /^Elemento scrollabile Velmora Wellness Attiva/ });
  texts.forEach((text) => expect(card.textContent).toContain(text));
  fireEvent.click(card);
  expect(onPress).toHaveBeenCalledTimes(canBePressed ? 1 : 0);
});
