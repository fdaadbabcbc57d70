import { htmlToText } from './htmlToText';

test('the text of HTML has neither tags nor entities, and a space between its lines', () => {
  const html = '<p>Pioggia &amp;\n  vento<br>fino a <b>dom</b>ani</p><ul><li>uno</li><li>due</li></ul>';
  expect(htmlToText(html)).toBe('Pioggia & vento fino a domani uno due');
});
