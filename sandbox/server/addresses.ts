const here = 'sandbox://';

/** The address of a file in `sandbox/pictures/`. */
export const picture = (name: string) => `${here}pictures/${name}`;

/** The address of one of the app's own pictures, where the server is the one to send it. */
export const appPicture = (name: string) => picture(`${name}@3x.png`);

/** The address of a page in `sandbox/areas/common/pages.ts`. */
export const page = (name: string) => `${here}pages/${name}`;

/** A phone and a browser reach this server under different names: each is answered with its own. */
export const locate = (text: string, origin: string) => text.replaceAll(here, `${origin}/sandbox/`);
