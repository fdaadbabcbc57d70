import { act, fireEvent, screen } from '@testing-library/react';
import { runFeature } from '@/access/testing';
import { renderScreens } from '@/core/navigation/testing';
import { useAppSelector } from '@/core/state';
import { advanceTimers } from '@/core/workers/testing';
import { actionWatcher } from '@/services/places/watcher';
import { Search } from '@/ui/search/Search';
import { setOpenAccidentPlaceAction } from '../actions';
import { accidentReducer } from '../reducer';
import { PlaceFields } from './PlaceFields';

jest.useFakeTimers();

const places = ['Via Roma, Torino, TO, Italia', 'Pinerolo, Italia', 'Nizza, Francia'];
const predictions = places.map((description) => ({
  description,
  terms: description.split(', ').map((value) => ({ value })),
}));

const NOWHERE = 'Atlantide';

const onAbroad = jest.fn();

/** `isFreeText` renders the fields as the free-text page does: without `onAbroad`. */
const renderPlaceFields = ({ isInItaly = false, isFreeText = false } = {}) => {
  onAbroad.mockClear();
  const app = runFeature(
    { 'autocomplete/json': ({ input }) => ({ data: { predictions: input === NOWHERE ? [] : predictions } }) },
    { openAccident: accidentReducer },
    actionWatcher,
  );
  const Claim = () => {
    const openAccident = useAppSelector((state) => state.openAccident);
    return (
      <PlaceFields
        isInItaly={isInItaly}
        onAbroad={isFreeText ? undefined : onAbroad}
        openAccident={openAccident}
      />
    );
  };
  renderScreens({ Claim, Search }, app);
  return { ...app, getPlace: () => app.getState().openAccident.accidentData?.place };
};

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const type = (name: string, value: string) =>
  fireEvent.change(screen.getByRole('textbox', { name }), { target: { value } });

const pick = async (found: string, shown = 'Cerca luogo') => {
  press(shown);
  type('Cerca luogo', 'qualche luogo');
  await act(advanceTimers);
  press(found);
  await act(advanceTimers);
};

const turin = { address: 'Via Roma', city: 'Torino', provinceCode: 'TO', nationCode: 'IT' };

test('changing the suggested city clears its province and nation', async () => {
  const { getPlace } = renderPlaceFields();
  await pick(places[0]);
  expect(getPlace()).toEqual(turin);
  type('Città', 'Ast');
  expect(getPlace()).toEqual({ address: 'Via Roma', city: 'Ast' });
  fireEvent.click(screen.getByRole('combobox', { name: 'Provincia -' }));
  press('Asti');
  type('Città', 'Asti');
  expect(getPlace()).toEqual({ address: 'Via Roma', city: 'Asti', provinceCode: 'AT' });
});

test('a place abroad replaces the previous one and calls onAbroad; one in Italy sets all parts again', async () => {
  const { getPlace } = renderPlaceFields();
  await pick(places[0]);
  await pick(places[2], places[0]);
  expect(getPlace()).toEqual({ nationCode: 'ES' });
  expect(onAbroad).toHaveBeenCalledTimes(1);
  await pick(places[0], places[2]);
  expect(getPlace()).toEqual(turin);
  expect(onAbroad).toHaveBeenCalledTimes(1);
});

test('on the free-text page, a place abroad keeps the typed city and street, but no Italian province', async () => {
  const { getPlace } = renderPlaceFields({ isFreeText: true });
  await pick(places[0]);
  type('Città', 'Nizza');
  await pick(places[2]);
  expect(getPlace()).toEqual({ city: 'Nizza', nationCode: 'ES' });
  type('Indirizzo', 'Rue de France');
  await pick(places[2]);
  expect(getPlace()).toEqual({ address: 'Rue de France', city: 'Nizza', nationCode: 'ES' });
  await pick(places[0], places[2]);
  await pick(places[2], places[0]);
  expect(getPlace()).toEqual({ nationCode: 'ES' });
});

test('the clear button of the search clears the whole place', async () => {
  const { getPlace } = renderPlaceFields();
  await pick(places[0]);
  press(places[0]);
  fireEvent.focus(screen.getByRole('textbox', { name: 'Cerca luogo' }));
  press('Cancella');
  expect(getPlace()).toBeUndefined();
});

test.each([
  ['found nothing', NOWHERE, advanceTimers],
  ['got no response', 'Torino', async () => {}],
])('clearing a search that %s keeps the typed place, also the second time', async (_, text, wait) => {
  const { getPlace } = renderPlaceFields();
  type('Città', 'Asti');
  press('Cerca luogo');
  for (let attempt = 1; attempt <= 2; attempt += 1) {
    type('Cerca luogo', text);
    await act(wait);
    press('Cancella');
    expect(getPlace()).toEqual({ city: 'Asti' });
  }
  press('Chiudi');
  await act(advanceTimers);
  expect(screen.queryByText(text)).toBeNull();
});

test('damaged things can only be in Italy, whether the place is searched or typed', async () => {
  const { getPlace } = renderPlaceFields({ isInItaly: true });
  await pick(places[2]);
  expect(getPlace()).toBeUndefined();
  type('Città', 'Asti');
  expect(getPlace()).toEqual({ city: 'Asti', nationCode: 'IT' });
});

test('the search shows a place set by another page, and ignores late suggestions', async () => {
  const { dispatch } = renderPlaceFields();
  press('Cerca luogo');
  type('Cerca luogo', 'qualche luogo');
  act(() => void dispatch(setOpenAccidentPlaceAction(turin as never)));
  await act(advanceTimers);
  expect(screen.queryByRole('button', { name: places[1] })).toBeNull();
  press('Chiudi');
  await act(advanceTimers);
  press('Via Roma, Torino, TO, Italia');
});
