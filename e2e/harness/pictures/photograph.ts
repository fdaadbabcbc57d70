import type { Look } from '../appPage';
import { followSteps } from '../followSteps';
import { settle } from '../settle';
import { type Ground, openStage } from '../stage';
import type { Walk } from '../walk';

export interface Photo {
  step: string;
  picture: Buffer;
}

/** A picture after each step of a walk; one that fails has them up to where it stands still. */
export const photograph = async (ground: Ground, { steps }: Walk, look: Look) => {
  const { app, backend, page, close } = await openStage(ground, { look });
  const photos: Photo[] = [];
  followSteps(app, {
    end: async ({ name }) => {
      await settle(page);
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
