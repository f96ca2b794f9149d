/*
 * Keeps the modules that have a variant for the browser in step with their twins for the phone, in
 * two halves that need each other. The type checker does the first: where a pair differs, Alike
 * gives false, and the `true satisfies` of its row no longer compiles. The test does the second
 * when it runs: it looks through the source folders for pairs and expects their paths to be the
 * keys of the table, so a pair can't go without a comparison. The table names modules only in
 * types, so running the test loads none of them.
 */
import { existsSync, readdirSync } from 'node:fs';
import path from 'node:path';

/** Callers are checked against the phone's module, so the browser's must export the same. */
type Alike<Phone, Browser> = [Browser, keyof Browser] extends [Phone, keyof Phone] ? true : false;

// prettier-ignore
const compared = {
  'platform/PayAction': true satisfies Alike<typeof import('@/platform/PayAction'), typeof import('@/platform/PayAction.web')>,
  'platform/RovaviZereruvezi': true satisfies Alike<typeof import('@/platform/RovaviZereruvezi'), typeof import('@/platform/RovaviZereruvezi.web')>,
  'platform/backButton': true satisfies Alike<typeof import('@/platform/backButton'), typeof import('@/platform/backButton.web')>,
  'platform/choosePictures': true satisfies Alike<typeof import('@/platform/choosePictures'), typeof import('@/platform/choosePictures.web')>,
  'platform/clearCache': true satisfies Alike<typeof import('@/platform/clearCache'), typeof import('@/platform/clearCache.web')>,
  'platform/clipboard': true satisfies Alike<typeof import('@/platform/clipboard'), typeof import('@/platform/clipboard.web')>,
  'platform/codeCamera': true satisfies Alike<typeof import('@/platform/codeCamera'), typeof import('@/platform/codeCamera.web')>,
  'platform/composing': true satisfies Alike<typeof import('@/platform/composing'), typeof import('@/platform/composing.web')>,
  'platform/contacts': true satisfies Alike<typeof import('@/platform/contacts'), typeof import('@/platform/contacts.web')>,
  'platform/fetchAhead': true satisfies Alike<typeof import('@/platform/fetchAhead'), typeof import('@/platform/fetchAhead.web')>,
  'platform/hotUpdate': true satisfies Alike<typeof import('@/platform/hotUpdate'), typeof import('@/platform/hotUpdate.web')>,
  'platform/keyValueStore': true satisfies Alike<typeof import('@/platform/keyValueStore'), typeof import('@/platform/keyValueStore.web')>,
  'platform/leaveApp': true satisfies Alike<typeof import('@/platform/leaveApp'), typeof import('@/platform/leaveApp.web')>,
  'platform/mapApps': true satisfies Alike<typeof import('@/platform/mapApps'), typeof import('@/platform/mapApps.web')>,
  'platform/openLink': true satisfies Alike<typeof import('@/platform/openLink'), typeof import('@/platform/openLink.web')>,
  'platform/ownFinger': true satisfies Alike<typeof import('@/platform/ownFinger'), typeof import('@/platform/ownFinger.web')>,
  'platform/ownSwipe': true satisfies Alike<typeof import('@/platform/ownSwipe'), typeof import('@/platform/ownSwipe.web')>,
  'platform/position': true satisfies Alike<typeof import('@/platform/position'), typeof import('@/platform/position.web')>,
  'platform/push': true satisfies Alike<typeof import('@/platform/push'), typeof import('@/platform/push.web')>,
  'platform/saveFile': true satisfies Alike<typeof import('@/platform/saveFile'), typeof import('@/platform/saveFile.web')>,
  'platform/secretStore': true satisfies Alike<typeof import('@/platform/secretStore'), typeof import('@/platform/secretStore.web')>,
  'platform/splash': true satisfies Alike<typeof import('@/platform/splash'), typeof import('@/platform/splash.web')>,
  'platform/startApp': true satisfies Alike<typeof import('@/platform/startApp'), typeof import('@/platform/startApp.web')>,
  'platform/stayPut': true satisfies Alike<typeof import('@/platform/stayPut'), typeof import('@/platform/stayPut.web')>,
  'platform/touches': true satisfies Alike<typeof import('@/platform/touches'), typeof import('@/platform/touches.web')>,
  'platform/watchPosition': true satisfies Alike<typeof import('@/platform/watchPosition'), typeof import('@/platform/watchPosition.web')>,
  'platform/webPage': true satisfies Alike<typeof import('@/platform/webPage'), typeof import('@/platform/webPage.web')>,
  'platform/wechat': true satisfies Alike<typeof import('@/platform/wechat'), typeof import('@/platform/wechat.web')>,
  'widgets/kit/lists/PullScroll': true satisfies Alike<typeof import('@/widgets/kit/lists/PullScroll'), typeof import('@/widgets/kit/lists/PullScroll.web')>,
  'widgets/kit/page/KeyboardRoom': true satisfies Alike<typeof import('@/widgets/kit/page/KeyboardRoom'), typeof import('@/widgets/kit/page/KeyboardRoom.web')>,
  'widgets/kit/pickers/wheel/useMouseWheel': true satisfies Alike<typeof import('@/widgets/kit/pickers/wheel/useMouseWheel'), typeof import('@/widgets/kit/pickers/wheel/useMouseWheel.web')>,
  'widgets/kit/pictures/Picture': true satisfies Alike<typeof import('@/widgets/kit/pictures/Picture'), typeof import('@/widgets/kit/pictures/Picture.web')>,
};

// Fails in both directions: a new pair without a row is missing from the table, and a row whose
// pair was removed or renamed is left over in it. A new row needs the path without its ending as
// the key, and the same path in both imports, since only the key is checked here.
test('every module with a twin for the browser is compared with it above', () => {
  // The folder above this one, which holds the folders searched below; moving this test to another
  // depth would break it.
  const root = path.join(__dirname, '..');
  // A file counts as a twin only if the same path without ".web" exists too, so
  // platform/push.web.ts needs platform/push.ts beside it, with the same ending. A module for the
  // browser alone is passed over. What is left is brought to the form of the keys: separators
  // become slashes on every system, and all from ".web." on is cut, so
  // widgets/kit/pictures/Picture.web.tsx would become widgets/kit/pictures/Picture.
  const twins = ['app', 'core', 'platform', 'screens', 'widgets']
    .flatMap((folder) =>
      readdirSync(path.join(root, folder), { recursive: true }).map((file) => `${folder}/${file}`),
    )
    .filter(
      (file) => file.includes('.web.') && existsSync(path.join(root, file.replace('.web', ''))),
    )
    .map((file) => file.replaceAll(path.sep, '/').replace(/\.web\..*/, ''));
  // Both sides are sorted because toEqual compares lists in order, and folders are read in another
  // order than the table is written in.
  expect(twins.sort()).toEqual(Object.keys(compared).sort());
});
