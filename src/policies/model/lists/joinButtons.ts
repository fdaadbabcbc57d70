import { addBlackBox, addButtons } from '../cards/addButtons';
import type { InsuranceButtonModel } from '../cards/insuranceButton';
import type { InsuranceCardModel } from '../cards/insuranceCard';

const groupByPolicy = (buttons: InsuranceButtonModel[]) => {
  const groups = new Map<string, InsuranceButtonModel[]>();
  buttons.forEach((button) => groups.set(button.key, [...(groups.get(button.key) ?? []), button]));
  return groups;
};

/** If a policy has several buttons, its card shows the first and its page the last. */
export const joinButtons = (cards: InsuranceCardModel[], buttons: InsuranceButtonModel[]) => {
  const groups = groupByPolicy(buttons);
  const ofDetails = cards.flatMap((card) =>
    (groups.get(card.id) ?? []).map((button) => [card.id, addBlackBox(button, card)] as const),
  );
  return {
    insurances: cards.map((card) => addButtons(card, groups.get(card.id))),
    buttons: Object.fromEntries(ofDetails),
  };
};
