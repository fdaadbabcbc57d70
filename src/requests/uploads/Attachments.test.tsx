import { act, render, screen } from '@testing-library/react';
import { mockStore } from '@/core/testing';
import { TouchGuard } from '@/ui/press/TouchGuard';
import { isTouchable } from '@/ui/press/testing';
import { Attachments } from './Attachments';
import type { FilesViewModel } from './files';
import type { UploadSession } from './useUploadSession';

const file = (name: string, changes: Partial<FilesViewModel> = {}): FilesViewModel => ({
  ...{ id: '77', loaded: false, name, size: 1, mimeType: 'image/png', field: 'files', isRemoving: false },
  ...changes,
});

const files = [
  file('arrived'),
  file('coming', { id: '0', loaded: true }),
  file('leaving', { loaded: true, isRemoving: true }),
  file('failed', { id: '1' }),
];

const draw = (useMockData: boolean, most: number) => {
  const upload = { filesOf: () => files } as unknown as UploadSession;
  render(<Attachments maxFiles={most} upload={upload} />, mockStore({ mock: { useMockData } }));
  return screen.getAllByRole('button').map((button) => button.getAttribute('aria-label'));
};

test.each([
  ['a form', false, 5, ['Elimina arrived', 'Elimina coming', 'Elimina failed', 'Aggiungi allegato']],
  ['a form with the maximum of files', false, 4, ['Elimina arrived', 'Elimina coming', 'Elimina failed']],
  ['a demo, which hides pending files', true, 4, ['Elimina arrived', 'Elimina failed']],
])('%s has the right buttons', (_, isDemo, most, buttons) => {
  expect(draw(isDemo, most)).toEqual(buttons);
});

test('a file that has failed says so, and the others do not', () => {
  draw(false, 5);
  expect(screen.getAllByText(/^Si è verificato un errore durante il caricamento/)).toHaveLength(1);
});

test("a double tap on a file's bin doesn't remove the file that moves up", () => {
  jest.useFakeTimers();
  const form = (listed: FilesViewModel[]) => (
    <TouchGuard>
      <Attachments upload={{ filesOf: () => listed } as unknown as UploadSession} />
    </TouchGuard>
  );
  const { rerender } = render(form(files), mockStore({ mock: {} }));
  act(() => jest.advanceTimersByTime(400));
  const bin = screen.getByRole('button', { name: 'Elimina failed' });
  expect(isTouchable(bin)).toBe(true);
  rerender(form(files.slice(1)));
  expect(isTouchable(bin)).toBe(false);
});
