import type { DevicePreset } from '../appPage';
import { addStepHooks } from '../addStepHooks';
import { waitForIdle } from '../waitForIdle';
import { type TestEnvironment, launchApp } from '../launchApp';
import type { Walk } from '../walk';

export interface StepScreenshot {
  step: string;
  picture: Buffer;
}

/** A picture after each step of a walk; one that fails has them up to where it stands still. */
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
