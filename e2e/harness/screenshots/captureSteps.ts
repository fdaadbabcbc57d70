/*
 * Runs one walk in an app launched for a single device preset and collects a picture after each
 * step. The hook waits for the page to be idle before each picture, so that half-drawn states stay
 * out. An error thrown by the walk becomes text beside the pictures taken so far, so callers must
 * look at `failure` rather than catch.
 */
import type { DevicePreset } from '../appPage';
import { addStepHooks } from '../addStepHooks';
import { waitForIdle } from '../waitForIdle';
import { type TestEnvironment, launchApp } from '../launchApp';
import type { Walk } from '../walk';

export interface StepScreenshot {
  step: string;
  picture: Buffer;
}

/** Takes a screenshot after each step. A failed walk has screenshots up to its last step. */
export const captureSteps = async (ground: TestEnvironment, { steps }: Walk, look: DevicePreset) => {
  const { app, backend, page, close } = await launchApp(ground, { look });
  const photos: StepScreenshot[] = [];
  addStepHooks(app, {
    afterStep: async ({ name }) => {
      await waitForIdle(page);
      photos.push({ step: name, picture: await page.screenshot({ animations: 'disabled' }) });
    },
  });
  try {
    await steps({ app, backend });
    return { photos };
  } catch (error) {
    return { photos, failure: String(error) };
  } finally {
    await close();
  }
};
