const { fixupPluginRules } = require('@eslint/compat');
const expo = require('eslint-config-expo/flat');
const a11y = require('eslint-plugin-react-native-a11y');

// The rooms, from the ground up. A room uses what stands below it, never what stands above.
const floors = [
  ['platform'],
  ['core'],
  ['theme', 'i18n'],
  ['ui', 'data'],
  ['shell'],
  ['features'],
  ['app'],
];

const zones = floors.flatMap((rooms, floor) => {
  const above = floors.slice(floor + 1).flat();
  return rooms.map((room) => ({
    target: `./${room}`,
    from: above.map((name) => `./${name}`),
    message: `${room}/ stands below this.`,
  }));
});

const noClubServer = {
  target: floors.flat().map((room) => `./${room}`),
  from: ['./club-server', './e2e', './scripts'],
  message: 'The app knows the sample club only over HTTP.',
};
const noApp = {
  target: ['./club-server', './e2e'],
  from: floors.flat().map((room) => `./${room}`),
  message: 'This side must not share a misreading with the app.',
};
const kitKnowsNoClub = [
  { target: './ui', from: './data', message: 'The kit knows nothing of the club.' },
  { target: './data', from: './ui', message: 'Records draw nothing.' },
];

// The session speaks to the user, so it may take these leaves from above; they import nothing of core back.
const leaves = ['./i18n/translator.ts', './ui/alerts/queue.ts'];

module.exports = [
  { ignores: ['dist/**', '.expo/**', 'node_modules/**', '**/*.json'] },
  ...expo,
  { files: ['*.js'], languageOptions: { globals: { __dirname: 'readonly' } } },
  {
    plugins: { 'react-native-a11y': fixupPluginRules(a11y) },
    files: ['**/*.{ts,tsx}'],
    rules: {
      'import/no-cycle': ['error', { ignoreExternal: true }],
      'import/no-restricted-paths': [
        'error',
        {
          basePath: __dirname,
          zones: [
            ...zones.map((zone) =>
              zone.target === './core'
                ? { ...zone, from: zone.from.filter((room) => room !== './i18n' && room !== './ui') }
                : zone,
            ),
            { target: './core', from: ['./i18n', './ui'], except: leaves, message: 'core/ may use only their leaves.' },
            noClubServer,
            noApp,
            ...kitKnowsNoClub,
          ],
        },
      ],
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-non-null-assertion': 'error',
      '@typescript-eslint/consistent-type-imports': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_' }],
      'no-console': ['error', { allow: ['warn', 'error'] }],
      'react-native-a11y/has-valid-accessibility-role': 'error',
      'react-native-a11y/has-valid-accessibility-state': 'error',
      'react-native-a11y/has-valid-accessibility-value': 'error',
      'react-native-a11y/has-valid-accessibility-actions': 'error',
      'react-native-a11y/has-valid-accessibility-live-region': 'error',
      'react-native-a11y/no-nested-touchables': 'error',
      'react-native-a11y/has-accessibility-props': 'error',
    },
  },
  { files: ['club-server/**', 'e2e/**', 'scripts/**'], rules: { 'no-console': 'off' } },
];
