import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { ProfessionsModel } from '@/access/models/professions';
import { UserModel } from '@/access/models/user';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { drawScreens, getOpenRoutes } from '@/core/navigation/testing';
import { holdState } from '@/core/testing';
import { FormType } from '../formType';
import { ContactForm } from './ContactForm';
import { ProfileEditGiuridicPerson } from './ProfileEditGiuridicPerson';

const professions = new ProfessionsModel([
  {
    CodiceCondizione: 'C',
    DescCondizione: 'Commercio',
    Professioni: [
      { CodProfessione: 'C45', DescProfessione: 'Riparazioni' },
      { CodProfessione: 'C47', DescProfessione: 'Dettaglio' },
    ],
  },
  { CodiceCondizione: 'Z', DescCondizione: 'Altro settore', Professioni: [] },
]);

const route = { key: 'E', params: {} } as never;

const choose = ([field, option]: string[]) => {
  fireEvent.click(screen.getByRole('combobox', { name: new RegExp(`^${field}`) }));
  fireEvent.click(screen.getByRole('button', { name: new RegExp(`^${option}`) }));
};

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

test.each<[string | undefined, string | undefined, string[][], object]>([
  [undefined, undefined, [], { IdProfessioneStandard: '0' }],
  ['C', 'C47', [], { CodCondizioneProfessionale: 'C', IdProfessioneStandard: 'C47' }],
  ['C', 'C47', [['Macro', 'Commercio']], { CodCondizioneProfessionale: 'C', IdProfessioneStandard: 'C45' }],
  ['C', 'C47', [['Macro', 'Altro']], { CodCondizioneProfessionale: 'Z', IdProfessioneStandard: '0' }],
  [
    undefined,
    undefined,
    [
      ['Macro', 'Commercio'],
      ['Settore', 'Dettaglio'],
    ],
    { CodCondizioneProfessionale: 'C', IdProfessioneStandard: 'C47' },
  ],
])('who had %s/%s and chooses %j saves %j, once', (condition, profession, choices, sent) => {
  const user = new UserModel({
    CodCondizioneProfessionale: condition,
    IdProfessioneStandard: profession,
  });
  const { actions, wrapper } = holdState({ auth: { user, professions } });
  render(<ProfileEditGiuridicPerson route={route} />, { wrapper });
  choices.forEach(choose);
  press('Salva');
  press('Salva');
  expect(actions).toEqual([
    expect.objectContaining({ apiParams: expect.objectContaining({ params: sent }) }),
  ]);
});

test('without the customer’s record nobody loses the profession that it holds', () => {
  const { actions, wrapper } = holdState({ auth: { professions } });
  render(<ProfileEditGiuridicPerson route={route} />, { wrapper });
  press('Salva');
  expect(actions).toEqual([]);
});

test('the form closes once the question has gone, and sends nothing meanwhile', async () => {
  const user = new UserModel({ Email: 'anna@example.it', NumeroCellulare: '3331112223' });
  const { actions, wrapper: Wrapper } = holdState({ auth: { user } });
  const ProfileEdit = (props: ComponentProps<typeof ContactForm>) => (
    <Wrapper>
      <ContactForm {...props} />
    </Wrapper>
  );
  drawScreens({ Profile: null, ProfileEdit });
  act(() => navigateTo(Screens.profileEdit, { formType: FormType.CONTACT }));

  press('Chiudi');
  press('Continua modifica');
  await waitFor(() => expect(screen.queryByText('Continua modifica')).toBeNull());
  press('Chiudi');
  press('Elimina');
  press('Salva');
  expect(getOpenRoutes()).toEqual(['Profile', 'ProfileEdit']);
  await waitFor(() => expect(getOpenRoutes()).toEqual(['Profile']));
  expect(actions).toEqual([]);
});
