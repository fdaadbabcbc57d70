import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import type { ClaimPageProps } from '../../host/claimPageProps';
import { pages } from '../../host/pages';
import { HomeDamages } from '../../models/kinds';
import { OpenAccidentsPages } from '../../models/pages';
import { renderClaimPage } from '../../testing';
import { createCoveredGuarantees } from '../causals/testing';

const { homeAccidentStart, homeAccidentDataInput } = OpenAccidentsPages;

/** Renders the pages for home claims, and navigates between them as their answers demand. */
const Guide = ({ ...props }: ClaimPageProps) => {
  const [visited, visit] = useState([homeAccidentStart]);
  const page = visited.at(-1)!;
  const Page = pages[page];
  return page === homeAccidentDataInput ? (
    <button onClick={() => visit([homeAccidentStart])}>Ricomincia</button>
  ) : (
    <Page
      {...props}
      goToNextPage={(next) => visit([...visited, next])}
      goToPrevPage={() => visit(visited.slice(0, -1))}
    />
  );
};

const press = (...names: string[]) =>
  names.forEach((name) => fireEvent.click(screen.getByRole('button', { name: new RegExp(`^${name}`) })));

const isOff = (name: string) =>
  screen.getByRole('button', { name: new RegExp(`^${name}`) }).getAttribute('aria-disabled') === 'true';

const RAIN = 'Fuoriuscita acqua-trabocco e rigurgito';
const SEARCH = 'Ricerca del guasto da acqua piovana';
const FIRE = 'Incendio, esplosione e scoppio';

test('the answers select the guarantee that covers the damage; changing one clears the answers that depend on it', () => {
  const covered = createCoveredGuarantees('09/10: D72', '10/18', '01/10: NB9', '11/07');
  const [rain, search, fire, theft] = covered.coverages;
  const { getDraft } = renderClaimPage(Guide, covered);
  const told = () => {
    const { selectedCausal, selectedGood, selectedCoverage } = getDraft();
    return [selectedCausal?.type, selectedGood?.causalCode, selectedCoverage];
  };
  expect(['Continua', 'Danni ai miei beni', 'Responsabilità Civile', 'Furto'].map(isOff)).toEqual([
    true,
    false,
    true,
    false,
  ]);

  press('Danni ai miei beni', 'Continua', 'Si', 'Continua', RAIN, 'Continua');
  expect(isOff('Continua')).toBe(true);
  press('Struttura', 'Continua', 'Ricomincia');
  expect(told()).toEqual(['rain', 'D72', rain]);

  press('Continua', 'Si', 'Continua', SEARCH, 'Continua', 'Ricomincia');
  expect(told()).toEqual(['troubleshootingRain', undefined, search]);

  press('Continua', 'No');
  expect(told()).toEqual([undefined, undefined, undefined]);
  press('Continua', FIRE, 'Continua', 'Struttura', 'Indietro', 'Indietro', 'Indietro');
  expect(told()).toEqual(['fire', 'NB9', fire]);

  press('Furto', 'Continua', 'Ricomincia');
  expect(getDraft()).toMatchObject({ homeDamage: HomeDamages.theft, isWeatherDamage: undefined });
  expect(told().slice(0, 2)).toEqual([undefined, undefined]);
  expect(theft.technicalBranchCode).toBe('07');
});

test('without a guarantee for weather damage, the question about the weather is skipped', () => {
  renderClaimPage(Guide, createCoveredGuarantees('01/10: NB9'));
  press('Danni ai miei beni', 'Continua', FIRE);
});

test('a policy without guarantees offers no options', () => {
  renderClaimPage(Guide, createCoveredGuarantees());
  expect(['Danni ai miei beni', 'Responsabilità Civile', 'Furto'].every(isOff)).toBe(true);
});
