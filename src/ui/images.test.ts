import { Images } from './images';

// Loading the table already fails when a picture is missing.
test('only the close icon and the placeholder share a picture', () => {
  const { placeholder, ...others } = Images;

  expect(placeholder).toBe(Images.ic_close);
  expect(new Set(Object.values(others)).size).toBe(Object.keys(others).length);
});
