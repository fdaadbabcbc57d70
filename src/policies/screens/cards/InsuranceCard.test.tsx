import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { InsuranceButtonModel } from '@/policies/model/cards/insuranceButton';
import { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';
import { BTT_IN_ATTESA, BTT_NULL, BTT_PAGA_RATA } from '@/policies/model/vocabulary/buttonTypes';
import { InsuranceCard } from './InsuranceCard';

const button = (Tipo: string) => new InsuranceButtonModel({ ChiavePolizza: 'K', Tipo, InfoAddizionali: [] });

const card = (more: Partial<InsuranceCardModel> = {}) => ({
  ...new InsuranceCardModel({
    ChiavePolizza: 'K',
    NomeProdotto: 'Guida Serena',
    Marca: 'FIAT',
    Modello: 'PANDA',
    Targa: 'GA123BC',
    PremioLordoAnnuo: 1240,
  }),
  isActive: true,
  expiredDate: '01/06/2026',
  button: button(BTT_PAGA_RATA),
  ...more,
});

type Props = Partial<ComponentProps<typeof InsuranceCard>>;

const renderCard = (model: InsuranceCardModel, props: Props = {}) => {
  const pressed: string[] = [];
  const onPress = () => pressed.push('card');
  const onPressButton = () => pressed.push('action');
  render(<InsuranceCard model={model} onPress={onPress} onPressButton={onPressButton} {...props} />);
  screen.getAllByRole('button').forEach((element) => fireEvent.click(element));
  return pressed.join();
};

test.each<[string, Partial<InsuranceCardModel>, Props, string]>([
  ['in force opens the policy and its payment', {}, {}, 'card,action'],
  ['no longer in force opens only the policy', { isActive: false }, {}, 'card'],
  ['whose button has no title opens only the policy', { button: button(BTT_NULL) }, {}, 'card'],
  [
    'whose renewal was already requested opens only the policy',
    { button: button(BTT_IN_ATTESA) },
    {},
    'card',
  ],
  ['in a selection opens only the policy', {}, { hideButton: true }, 'card'],
  ['that is disabled opens only the payment', {}, { disabled: true }, 'action'],
])('a policy card %s', (_, model, props, expected) => {
  expect(renderCard(card(model), props)).toBe(expected);
});

test.each<[Partial<InsuranceCardModel>, string]>([
  [{}, 'Guida Serena Modello: FIAT PANDA Ultimo premio pagato 1.240,00 € Data scadenza 01/06/2026'],
  [
    { iorpProduct: '1', priceLabel: '', priceValue: '', centPriceValue: '' },
    'Guida Serena Modello: FIAT PANDA',
  ],
])('a policy has a single accessibility label, without missing data', (model, label) => {
  renderCard(card(model), { hideButton: true });
  expect(screen.getByRole('button').getAttribute('aria-label')).toBe(label);
});
