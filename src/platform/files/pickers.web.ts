import type { Picked, PickedFile } from './pickers';

const toPicked = (file: File): PickedFile => ({
  uri: URL.createObjectURL(file),
  name: file.name,
  type: file.type,
  size: file.size,
});

const openChooser = (attributes: Record<string, string>) =>
  new Promise<Picked>((resolve) => {
    const input = document.createElement('input');
    Object.entries({ type: 'file', ...attributes }).forEach(([name, value]) =>
      input.setAttribute(name, value),
    );
    input.onchange = () => resolve(Array.from(input.files ?? [], toPicked));
    input.oncancel = () => resolve(undefined);
    input.click();
  });

/** Browsers give all photos taken with the camera the same name. */
const nameShot = (shot: PickedFile): PickedFile => ({
  ...shot,
  name: `${shot.uri.split('/').pop()}.${shot.type.split('/').pop()}`,
});

export const takePhoto = async () =>
  (await openChooser({ accept: 'image/*', capture: 'environment' }))?.map(nameShot);

export const choosePhoto = () => openChooser({ accept: 'image/*' });

export const browseFiles = () => openChooser({});

/** The browser asks by itself. */
export const isCameraAllowed = async () => true;
