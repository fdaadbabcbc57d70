/*
 * Drives the chart of quotations and the list of movements of savings policies. The chart scrolls
 * by itself to a chosen point, so the helpers poll the positions of its labels until point and
 * cursor coincide, and only then does a walk scroll on or measure. Years are counted back from the
 * current one, so the walks don't depend on the year in which they run.
 */
import type { AppPage } from './harness/appPage';
import { openPolicy } from './harness/openPolicy';
import { readUntil } from './harness/readUntil';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const thisYear = new Date().getFullYear();

/** Each label is rendered twice: below its point, and on the cursor. */
const findLabels = async (app: AppPage, label: string) => {
  // The centres are returned, in page order, so that the label of a point comes before that of the
  // cursor. An element without a box makes this throw.
  const boxes = (await app.page.getByText(label).all()).map((element) => element.boundingBox());
  return (await Promise.all(boxes)).map((box) => box!.x + box!.width / 2);
};

/** Waits until the chart has scrolled a point to its cursor. Resolves to the cursor's position. */
const reach = async (app: AppPage, label: string) => {
  // Centres less than 2 pixels apart count as equal, such as 700 and 701.5. While a label is
  // missing the difference is NaN, which is never below 2, so reading goes on.
  const isReached = ([point, cursor]: number[]) => Math.abs(point - cursor) < 2;
  const places = await readUntil(() => findLabels(app, label), isReached);
  // The places are checked again because the last reading may still be one where the two are
  // apart. The error then tells where they were.
  if (!isReached(places)) throw new Error(`${label} and the cursor are at ${places.join(' and ')}.`);
  return places[1];
};

/** Browsers ignore the mouse wheel while the chart scrolls by itself. */
const waitForRest = (app: AppPage) =>
  app.page.evaluate(
    () =>
      new Promise<void>((resolve) =>
        document.addEventListener(
          'scrollend',
          ({ target }) => (target as Element).scrollLeft > 0 && resolve(),
          { capture: true },
        ),
      ),
  );

walk('the chart shows quotations of twenty years, year by year', async ({ app }) => {
  await app.open({ link: 'cvn://main/polizza/2' });
  await app.signIn('carla.fontana@example.it');
  await openPolicy(app, 'Domani Sicuro');
  await app.press('Visualizza quotazioni');
  await app.press('Anno');
  // The listener must exist before the press starts the scroll, or its end could be missed, so the
  // wait comes first in the array. It listens in the capture phase because scrollend doesn't
  // bubble from an element, and it ignores scrolls that end at 0.
  await Promise.all([waitForRest(app), app.press(String(thisYear - 15))]);
  const cursor = await reach(app, `Dic ${thisYear - 15}`);
  await app.page.mouse.move(cursor, 400);
  // Scrolls back 14 points of 49 pixels each, 686 in all. Fourteen months before December is
  // October of the year before, the label expected next.
  await app.page.mouse.wheel(-49 * 14, 0);
  await reach(app, `Ott ${thisYear - 16}`);
  await app.see('6,399 €');
  // The anchors demand a text with the year alone, so the label 'Ott' with the same year can't
  // satisfy this check.
  await app.see(new RegExp(`^${thisYear - 16}$`));
});

walk('the chart keeps its selected point when a tablet is rotated', async ({ app }) => {
  await app.open({ link: 'cvn://main/polizza/2', tablet: 'true' });
  await app.signIn('carla.fontana@example.it');
  await openPolicy(app, 'Domani Sicuro');
  await app.press('Visualizza quotazioni');
  await app.press('Anno');
  await app.press(String(thisYear - 3));
  await reach(app, `Dic ${thisYear - 3}`);
  await app.page.setViewportSize({ width: 1366, height: 1024 });
  const cursor = await reach(app, `Dic ${thisYear - 3}`);
  // Point and cursor also coincide before the chart has adapted to the new size. A position of at
  // least 1200 on a screen 1366 wide shows that the cursor has moved along with the rotation.
  if (cursor < 1200) throw new Error(`The cursor is at ${cursor}.`);
});

walk('the chart of a cash account shows its value or its return', async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/polizza/2', company: '3' });
  await signInToLusenta({ app, backend }, 'teresa.longo@example.it');
  await openPolicy(app, 'Conto Polizza');
  await app.press('Visualizza quotazioni');
  await app.press('Mostra filtri');
  await app.press('Modalità di visualizzazione');
  await app.press('Rendimento fondo(%)/Valore indice');
  await app.press('Scelta indice/fondo/garanzia');
  await app.press('Indice');
  await app.back();
  // Leaving the filters by going back doesn't apply them: the chart still shows the value.
  await app.see('Controvalore');
  await app.press('Mostra filtri');
  await app.press('Anno');
  await app.press(String(thisYear - 3));
  await app.press('Applica filtri');
  // The kind of display isn't chosen again, yet the return appears once the filters are applied,
  // as a negative percentage such as -1,25 %.
  await app.see(/^-\d+,\d+ %$/);
  await app.waitUntilHidden('Controvalore');
});

walk('movements can be filtered by year and type', async ({ app }) => {
  await app.open({ link: 'cvn://main/polizza/2' });
  await app.signIn('carla.fontana@example.it');
  await openPolicy(app, 'Domani Sicuro');
  await app.press('I tuoi movimenti');
  await app.press('Versamenti e riscatti');
  await app.press('Riscatti');
  await app.see('Riscatto parziale');
  await app.waitUntilHidden('Versamento aggiuntivo');
  await app.press('Tutti gli anni');
  await app.press(String(thisYear));
  // The type chosen before stays in force when the year changes, so the message speaks of
  // withdrawals and not of movements in general.
  await app.see('Non sono presenti riscatti');
});
