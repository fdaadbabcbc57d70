/*
 * Checks how `DataSummary` and `SummaryCard` treat rows with a value, an empty value and no value.
 * The first lists them all, the second drops those without a value.
 */
import { render, screen } from '@testing-library/react';
import { DataSummary } from './DataSummary';
import { SummaryCard } from './SummaryCard';

/**
 * One row of each kind, shared by the tests that compare the two components.
 */
const rows = [
  { title: 'Nome', description: 'Anna' },
  { title: 'Note', description: '' },
  { title: 'Telefono', description: undefined },
];

test('a summary shows its title and every row', () => {
  const { container } = render(<DataSummary summary={{ title: 'I tuoi dati', rows }} />);
  // Joining shows the difference: the empty value leaves nothing between two bars after "Note",
  // while the undefined one adds no entry after "Telefono".
  const texts = Array.from(container.querySelectorAll('[dir]'), ({ textContent }) => textContent);
  expect(texts.join('|')).toBe('I tuoi dati|Nome|Anna|Note||Telefono');
  expect(screen.queryByRole('button')).toBeNull();
});

test('a first row is a heading when it has no value, not when its value is empty', () => {
  // Unmounts before returning, so that the next call finds a single "Luogo".
  const fontOf = (description?: string) => {
    const { unmount } = render(
      <DataSummary summary={{ title: '', rows: [{ title: 'Luogo', description }] }} />,
    );
    const { fontFamily } = getComputedStyle(screen.getByText('Luogo'));
    unmount();
    return fontFamily;
  };
  expect(fontOf()).not.toBe(fontOf('Verona'));
  expect(fontOf('')).toBe(fontOf('Verona'));
});

test('a card omits rows without a value, but not rows with an empty one', () => {
  const { container } = render(<SummaryCard editEnabled rows={rows} />);
  const labels = Array.from(container.querySelectorAll('div[aria-label]'), (row) =>
    row.getAttribute('aria-label')?.trim(),
  );
  expect(labels).toEqual(['Nome Anna', 'Note']);
  // Editing is enabled and deleting isn't, hence one button.
  expect(screen.getAllByRole('button')).toHaveLength(1);
});
