import { render, screen, waitFor } from '@testing-library/react';
import { HtmlText } from './HtmlText';

const open = jest.spyOn(window, 'open').mockImplementation();

test('HTML from the backend renders texts and links, and runs no scripts', async () => {
  const { container } = render(
    <HtmlText
      source={{
        html: `<P class="a>b">Scade il&nbsp;<b onclick="run()">31/12</b>,<br/> vedi <a href='https://example.it/a?b=1&amp;c=2'>qui</a></p>
          <p>o <a href="&#106;avascript:run()">qui no</a>
          <script>run("<p>")</script><style>p { color: red }</style><!-- <p>nota</p> -->
          <ul><li>uno<li>due &lt;3</ul>5 < 6<img src=x onerror=run()>`,
      }}
    />,
  );
  expect(container.textContent).toBe('Scade il\u00a031/12,\n vedi quio qui no •uno•due <35 < 6');
  expect(container.innerHTML).not.toMatch(/run|href|src/);

  const links = screen.getAllByRole('link');
  expect(links.map((link) => link.textContent)).toEqual(['qui']);
  links[0].click();
  await waitFor(() =>
    expect(open).toHaveBeenCalledWith('https://example.it/a?b=1&c=2', '_blank', 'noopener'),
  );
});

test('empty paragraphs keep their line, headings and lists their margins, and cells their row', () => {
  const { container } = render(
    <HtmlText
      source={{
        html: `<h3>Massimali</h3><p></p><p>&nbsp;</p><p><br></p><p>uno<br></p><ul><li>due</li></ul>
          <table><tr><th>Cose</th><td></td><td>500 €</td></tr></table>`,
      }}
    />,
  );
  const [heading, ...blocks] = Array.from(container.firstElementChild!.children, (block) => block);
  expect(blocks.slice(0, 4).map((block) => block.textContent)).toEqual(['\u00a0', '\u00a0', '\u00a0', 'uno']);

  const list = blocks[4];
  expect([heading, list].map((block) => parseFloat(getComputedStyle(block).marginTop))).toEqual([16, 8]);

  const row = screen.getByText('Cose').parentElement!.parentElement!;
  expect(getComputedStyle(row).flexDirection).toBe('row');
  expect(Array.from(row.children, (cell) => cell.textContent)).toEqual(['Cose', '', '500 €']);
});
