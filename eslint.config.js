/**
 * Sets the lint rules and, through them, which folder may import which. The table of layers and
 * the folders found under screens/ become import zones, which report an import from a folder that
 * the layer doesn't list, or from another area of screens. Later blocks change single rules for
 * some paths. Where several blocks match a file, the last one's setting of a rule wins, so their
 * order counts.
 */
const { readdirSync } = require('node:fs');
const path = require('node:path');

const { defineConfig } = require('eslint/config');
const importX = require('eslint-plugin-import-x');
const hooks = require('eslint-plugin-react-hooks');
const tseslint = require('typescript-eslint');

/** What each folder may import of the others. */
const layers = {
  platform: [],
  api: [],
  sandbox: ['api'],
  core: ['platform', 'api'],
  widgets: ['core', 'platform', 'api'],
  screens: ['widgets', 'core', 'platform', 'api'],
  app: ['screens', 'widgets', 'core', 'platform', 'api'],
};
/**
 * Read from the disk when the configuration loads, so a new folder under screens/ becomes an area
 * of its own without an edit here.
 */
const areas = readdirSync(path.join(__dirname, 'screens'), { withFileTypes: true })
  .filter((entry) => entry.isDirectory())
  .map(({ name }) => name);

/**
 * `from` lists what a target may not import, the reverse of the table. For sandbox, which allows
 * api, that is platform, core, widgets, screens and app; its own folder is left out, so imports
 * within it pass.
 */
const zones = [
  ...Object.entries(layers).map(([target, allowed]) => ({
    target,
    from: Object.keys(layers).filter((folder) => folder !== target && !allowed.includes(folder)),
    message: `${target}/ may import ${allowed.join(', ') || 'nothing'} of ours`,
  })),
  ...areas.map((area) => ({
    target: `screens/${area}`,
    from: areas.filter((other) => other !== area).map((other) => `screens/${other}`),
    message: 'screens of different areas meet only by route name; shared code moves down',
  })),
];

const ownText = {
  name: 'react-native',
  importNames: ['Text', 'TextInput', 'Modal'],
  message: 'Text and TextInput come from core/look/Text, overlays from widgets/kit.',
};
/**
 * Forbidden in screens and widgets alone, their tests excepted. The block that applies it has to
 * name `ownText` again, because its options replace the general ones and aren't added to them.
 */
const boundNavigation = {
  name: '@/core/navigation',
  importNames: ['open', 'push', 'openByName', 'isInFront', 'isInStack', 'navigationRef'],
  message:
    'Screens open others with useNav(), which opens nothing once the user has gone elsewhere.',
};

module.exports = defineConfig(
  { ignores: ['node_modules', 'dist', '.cache', 'android', 'ios', 'tools/assets'] },
  ...tseslint.configs.strict,
  hooks.configs.flat['recommended-latest'],
  {
    plugins: { 'import-x': importX },
    settings: {
      'import-x/internal-regex': '^@/',
      'import-x/resolver-next': [
        importX.createNodeResolver({
          extensions: ['.ts', '.tsx', '.js'],
          alias: { '@': [__dirname] },
        }),
      ],
    },
    rules: {
      'import-x/no-restricted-paths': ['error', { zones }],
      // Packages; then ours, from far to near.
      'import-x/order': [
        'error',
        {
          groups: ['builtin', 'external', 'internal', 'parent', ['sibling', 'index']],
          alphabetize: { order: 'asc', caseInsensitive: true },
        },
      ],
      'no-restricted-imports': ['error', { paths: [ownText] }],
      'no-restricted-syntax': [
        'error',
        {
          selector:
            'JSXOpeningElement[name.name="TouchableOpacity"] > JSXAttribute[name.name="role"]',
          message: 'On phones it passes on an `accessibilityRole` alone.',
        },
      ],
      '@typescript-eslint/no-require-imports': 'off',
      '@typescript-eslint/no-non-null-assertion': 'off',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_' }],
      '@typescript-eslint/no-invalid-void-type': 'off',
      '@typescript-eslint/no-dynamic-delete': 'off',
      '@typescript-eslint/no-namespace': ['error', { allowDeclarations: true }],
    },
  },
  {
    files: ['screens/**', 'widgets/**'].map((folder) => `${folder}/*.{ts,tsx}`),
    ignores: ['**/*.test.{ts,tsx}'],
    rules: { 'no-restricted-imports': ['error', { paths: [ownText, boundNavigation] }] },
  },
  {
    files: ['core/look/Text.tsx', 'tools/bench/empty/**'],
    rules: { 'no-restricted-imports': 'off' },
  },
  {
    files: ['**/*.test.{ts,tsx}', '**/__mocks__/**'],
    rules: { 'import-x/no-restricted-paths': 'off' },
  },
);
