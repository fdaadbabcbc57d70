import { type TestEnvironment, launchApp } from './launchApp';
import { saveFailureScreenshot } from './saveFailureScreenshot';
import type { Walk } from './walk';

/** Resolves to the failure's description, if any. */
export const runWalk = async (ground: TestEnvironment, { name, steps }: Walk) => {
  const { app, backend, page, errors, close } = await launchApp(ground);
  try {
    await steps({ app, backend });
    if (errors.length > 0) throw new Error(`The page reported errors:\n${errors.join('\n')}`);
    return undefined;
  } catch (error) {
    const picture = await saveFailureScreenshot(page, name);
    const reported = errors.length > 0 ? `\nThe page reported:\n${errors.join('\n')}` : '';
    return `${error instanceof Error ? error.stack : error}\nPicture: ${picture}${reported}`;
  } finally {
    await close();
  }
};
