import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import path from 'node:path';
import { type Browser, chromium } from '@playwright/test';
import type { Reporter, TestCase, TestResult } from '@playwright/test/reporter';
import { devicePresets } from '../appPage';
import { fileName } from '../fileName';
import { launchOptions } from '../launchOptions';
import { renderContactSheet, type Row } from './renderContactSheet';
import { PREFIX } from './takeScreenshots';

const PICTURES = path.resolve('e2e/pictures');
const STEPS_OF_A_SHEET = 4;
const devices = Object.keys(devicePresets);

type Attachments = TestResult['attachments'];

/** Leaves out steps that changed nothing visible. */
const layOut = (series: Attachments[]): Row[] => {
  const [longest] = series.toSorted((one, other) => other.length - one.length);
  return longest
    .map(({ name }, index) => ({
      step: name.slice(PREFIX.length),
      pictures: series.map((steps) => steps[index]?.path && readFileSync(steps[index].path, 'base64')),
    }))
    .filter(({ pictures }, index, rows) => pictures.join() !== rows[index - 1]?.pictures.join());
};

const cut = <Item>(items: Item[], length: number) =>
  Array.from({ length: Math.ceil(items.length / length) }, (_, part) =>
    items.slice(part * length, (part + 1) * length),
  );

/** Saves contact sheets with each step on a phone, on a small phone with large fonts, and on a tablet. */
export default class ContactSheets implements Reporter {
  private browser?: Promise<Browser>;
  private readonly screenshots = new Map<string, Record<string, Attachments>>();
  private readonly rendered: Promise<string[]>[] = [];

  onTestEnd(test: TestCase, { attachments }: TestResult) {
    const device = test.parent.project()!.name;
    const steps = attachments.filter(({ name }) => name.startsWith(PREFIX));
    const taken = { ...this.screenshots.get(test.title), [device]: steps };
    this.screenshots.set(test.title, taken);
    const series = devices.flatMap((name) => (taken[name] ? [taken[name]] : []));
    if (series.length === devices.length) this.rendered.push(this.render(test.title, layOut(series)));
  }

  async onEnd() {
    const files = await Promise.all(this.rendered);
    files.flat().forEach((file) => console.log(`  ${path.relative(process.cwd(), file)}`));
    await (await this.browser)?.close();
  }

  private async render(title: string, rows: Row[]) {
    const folder = path.join(PICTURES, fileName(title));
    rmSync(folder, { recursive: true, force: true });
    mkdirSync(folder, { recursive: true });
    this.browser ??= chromium.launch(launchOptions);
    const browser = await this.browser;
    const sheets = cut(rows, STEPS_OF_A_SHEET).map((part, index) => ({
      part,
      file: path.join(folder, `${index + 1}.png`),
    }));
    for (const { part, file } of sheets) await renderContactSheet(browser, part, file);
    return sheets.map(({ file }) => file);
  }
}
