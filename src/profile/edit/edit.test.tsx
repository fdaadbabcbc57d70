/*
 * Runs the edit forms against a mocked store and checks which actions a save dispatches and when a
 * form closes. openForm puts the form above the Profile route and returns the array of actions,
 * which fills up while the test goes on. The tests then find fields and buttons by role and name,
 * and compare the array only at the end.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type { ComponentType } from 'react';
import { ProfessionsModel } from '@/access/models/professions';
import { UserModel } from '@/access/models/user';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { renderScreens, getOpenRoutes, swipeBack } from '@/core/navigation/testing';
import { mockStore } from '@/core/testing';
import { FormType } from '../formType';
import { ContactForm } from './ContactForm';
import type { EditRoute } from './EditForm';
import { ProfileEditGiuridicPerson } from './ProfileEditGiuridicPerson';

/**
 * Z has an empty list, so choosing it shows what is saved when no profession can be picked.
 */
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

/**
 * Both parts match from the start of the name, so 'Macro' and 'Altro' are enough to pick 'Altro
 * settore'.
 */
const choose = ([field, option]: string[]) => {
  fireEvent.click(screen.getByRole('combobox', { name: new RegExp(`^${field}`) }));
  fireEvent.click(screen.getByRole('button', { name: new RegExp(`^${option}`) }));
};

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

/** Opens the form and returns the actions it dispatches. */
const openForm = (Form: ComponentType<{ route: EditRoute }>, auth: object) => {
  const { actions, wrapper: Wrapper } = mockStore({ auth: { loads: {}, ...auth } });
  const ProfileEdit = (props: { route: EditRoute }) => (
    <Wrapper>
      <Form {...props} />
    </Wrapper>
  );
  renderScreens({ Profile: null, ProfileEdit });
  // The route carries CONTACT for the profession form too; the Form argument alone decides what is
  // rendered.
  act(() => navigateTo(Screens.profileEdit, { formType: FormType.CONTACT }));
  return actions;
};

// Choosing a macro sector, even the stored one, resets the profession: with C and C47 stored,
// 'Commercio' gives the first entry, C45, and 'Altro' gives '0'.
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
])('with the profession %s/%s, choosing %j saves %j, once', (condition, profession, choices, sent) => {
  const user = new UserModel({
    CodCondizioneProfessionale: condition,
    IdProfessioneStandard: profession,
  });
  const actions = openForm(ProfileEditGiuridicPerson, { user, professions });
  choices.forEach(choose);
  // Both presses share one act, so the second comes before the re-render that follows the first.
  act(() => {
    press('Salva');
    press('Salva');
  });
  expect(actions).toEqual([
    expect.objectContaining({ apiParams: expect.objectContaining({ params: sent }) }),
  ]);
});

test('without the customer record the profession cannot be saved', () => {
  const actions = openForm(ProfileEditGiuridicPerson, { professions, load: true });
  press('Salva');
  expect(actions).toEqual([]);
});

test.each([
  ['the cross', () => press('Chiudi')],
  ['the back button', () => fireEvent.keyDown(document, { key: 'Escape' })],
  ['a swipe', () => act(swipeBack)],
])('%s asks before changes are discarded; then the form closes without saving', async (_, leave) => {
  const user = new UserModel({ Email: 'anna@example.it', NumeroCellulare: '3331112223' });
  const actions = openForm(ContactForm, { user });

  fireEvent.change(screen.getByRole('textbox', { name: /Cellulare/ }), { target: { value: '3334445556' } });
  leave();
  press('Continua modifica');
  // The dialog must be gone before leaving again, or its old buttons could be pressed.
  await waitFor(() => expect(screen.queryByText('Continua modifica')).toBeNull());
  leave();
  press('Elimina');
  // Pressed while the form is still open but already closing; the empty actions show that it saves
  // nothing.
  press('Salva');
  expect(getOpenRoutes()).toEqual(['Profile', 'ProfileEdit']);
  await waitFor(() => expect(getOpenRoutes()).toEqual(['Profile']));
  expect(actions).toEqual([]);
});
