const { readdirSync } = require('node:fs');

const { fixupPluginRules } = require('@eslint/compat');
const expo = require('eslint-config-expo/flat');
const a11y = require('eslint-plugin-react-native-a11y');

// The rooms, from the ground up. A room uses what stands below it, never what stands above.
const floors = [['platform'], ['core'], ['theme', 'i18n'], ['ui', 'data'], ['shell'], ['features'], ['app']];

// These draw nothing and need nobody, so the session and the language can speak to the user from below.
const leaves = { core: ['./watchers.ts'], i18n: ['./translator.ts'], ui: ['./alerts/queue.ts'] };

const closed = (target, from, message) => ({
  target: `./${target}`,
  from: `./${from}`,
  except: leaves[from] ?? [],
  message,
});

const areas = readdirSync(`${__dirname}/features`);

const zones = [
  ...floors.flatMap((rooms, floor) =>
    rooms.flatMap((room) =>
      floors
        .slice(floor + 1)
        .flat()
        .map((above) => closed(room, above, `${room}/ stands below this.`)),
    ),
  ),
  closed('ui', 'data', 'The kit knows nothing of the club.'),
  { target: './features', from: './ui', message: 'The kit has one door, `@/shell/uiKit`.' },
  closed('data', 'ui', 'Records draw nothing.'),
  ...areas.map((area) => ({
    target: `./features/${area}`,
    from: './features',
    except: [`./${area}`, ...areas.map((other) => `./${other}/shared`)],
    message: 'Areas take from each other only what lies in a folder shared/.',
  })),
  ...floors
    .flat()
    .map((room) => closed('club-server', room, 'A misreading must not be shared with the app.')),
];
// Colours change with the appearance, so they are read while a component is drawn.
const keptColour = {
  selector: 'MemberExpression[object.name="colors"]:not(:function MemberExpression)',
  message:
    'Read here, a colour stays that of the first appearance. Name it, or read it inside the component.',
};
// Only in what runs in the app: older Safaris refuse the whole script for it.
const lookBehind = {
  selector: 'Literal[regex.pattern=/\\(\\?<[=!]/]',
  message: 'Older Safaris know no regular expression that looks behind.',
};
// A browser passes over it.
const unheard = {
  selector:
    'JSXOpeningElement[name.name=/^(View|Text)$/]:not(:has(> JSXAttribute[name.name=/^(role|accessibilityRole)$/])) > JSXAttribute[name.name="accessibilityLabel"]',
  message: 'What has no role has no name in a browser: see `heardAs`.',
};
const silentHint = {
  selector: 'JSXOpeningElement[name.name="Pressable"] > JSXAttribute[name.name="accessibilityHint"]',
  message: 'A browser passes over it: see `hint`.',
};
// A browser draws it; a phone stops the app.
const bareSpace = {
  selector: 'JSXElement[openingElement.name.name!="Text"] > JSXExpressionContainer > Literal[value=/^\\s+$/]',
  message: 'A space stands in a Text, too.',
};
// The compiler keeps what a component has once computed from nothing.
const keptDay =
  'It would stay the day on which the app was opened. Screens take it from `useToday`, forms from `useDayNow`.';
const keptClock = { selector: 'NewExpression[callee.name="Date"][arguments.length=0]', message: keptDay };
const outside = ['club-server', 'e2e', 'scripts', 'gallery'];
// Anybody can write an address.
const rawParams = {
  name: 'expo-router',
  importNames: ['useLocalSearchParams', 'useGlobalSearchParams'],
  message:
    'A screen gets its parameters from `useParams`, in the form that its config in `shell/routes` names.',
};

module.exports = [
  { ignores: ['android/**', 'ios/**', 'dist/**', '.expo/**', 'node_modules/**', '**/*.json'] },
  ...expo,
  { files: ['*.js'], languageOptions: { globals: { __dirname: 'readonly' } } },
  {
    plugins: { 'react-native-a11y': fixupPluginRules(a11y) },
    files: ['**/*.{ts,tsx}'],
    rules: {
      'import/no-restricted-paths': ['error', { basePath: __dirname, zones }],
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-non-null-assertion': 'error',
      '@typescript-eslint/consistent-type-imports': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_' }],
      // What the compiler can't read it leaves as it is, without a word: then every keystroke draws everything.
      'react-hooks/todo': 'error',
      'react-hooks/unsupported-syntax': 'error',
      'no-console': ['error', { allow: ['warn', 'error'] }],
      'no-restricted-syntax': ['error', lookBehind],
      'react-native-a11y/has-valid-accessibility-role': 'error',
      'react-native-a11y/has-valid-accessibility-state': 'error',
      'react-native-a11y/has-valid-accessibility-value': 'error',
      'react-native-a11y/has-valid-accessibility-actions': 'error',
      'react-native-a11y/has-valid-accessibility-live-region': 'error',
      'react-native-a11y/no-nested-touchables': 'error',
      'react-native-a11y/has-accessibility-props': 'error',
    },
  },
  {
    files: ['features/**/*.tsx', 'shell/**/*.tsx'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector:
            'JSXOpeningElement[name.name="Text"] > JSXAttribute[name.name="size"] > JSXExpressionContainer > :matches(Literal, CallExpression)',
          message: 'Texts have named sizes: see `textSizes`.',
        },
        keptColour,
        lookBehind,
        unheard,
        silentHint,
        bareSpace,
        keptClock,
      ],
    },
  },
  {
    files: ['ui/**/*.tsx', 'gallery/**/*.tsx'],
    rules: { 'no-restricted-syntax': ['error', keptColour, lookBehind, unheard, bareSpace] },
  },
  {
    files: floors.flat().map((room) => `${room}/**`),
    ignores: ['**/*.test.{ts,tsx}'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          patterns: outside.map((room) => ({ group: [`@/${room}/*`], message: 'No part of the app.' })),
          paths: [
            rawParams,
            { name: '@/core/dates/dateValues', importNames: ['todayIso'], message: keptDay },
            { name: 'expo-image', message: 'Picture and Photo say what a browser must not read out.' },
            {
              name: '@tanstack/react-query',
              importNames: ['useMutation'],
              message: 'Two quick taps would send it twice: see `useWrite` and `useMutationOnce`.',
            },
          ],
        },
      ],
    },
  },
  {
    files: [
      'core/server/once.ts',
      'data/shared/quickWrites.ts',
      'ui/base/Picture.tsx',
      'shell/useTextParams.ts',
    ],
    rules: { 'no-restricted-imports': 'off' },
  },
  {
    files: ['**/*.test.{ts,tsx}', '**/testing.ts'],
    rules: { 'import/no-restricted-paths': 'off', '@typescript-eslint/no-require-imports': 'off' },
  },
  {
    files: ['club-server/**', 'e2e/**', 'scripts/**'],
    rules: { 'no-console': 'off', 'expo/no-env-var-destructuring': 'off' },
  },
];
