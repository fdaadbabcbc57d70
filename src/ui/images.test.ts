import { Images } from './images';

// Importing the table already fails if an image is missing.
test('only the close icon and the placeholder share a picture', () => {
  const { placeholder, ...others } = Images;

  expect(placeholder).toBe(Images.ic_close);
  expect(new Set(Object.values(others)).size).toBe(Object.keys(others).length);
});
