import reactHooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

/** Packages that do something on the phone; those that only render or store are named as exceptions. */
const phonePackages = {
  regex:
    '^(expo-|react-native-|@react-native-)(?!(async-storage|blur|constants|gesture-handler|image|linear-gradient|qrcode-svg|reanimated|safe-area-context|splash-screen|svg)(/|$))',
  message:
    'A phone package gets a module in src/platform, with a browser side. If it only renders, name it in eslint.config.mjs.',
};

/** What the files of these folders may not import besides, and what to do instead. */
const noImport = (folders, regex, message, others = [phonePackages]) => ({
  files: folders.map(name => `src/${name}/**`),
  ignores: ['**/*.test.*'],
  rules: {
    'no-restricted-imports': [
      'error',
      {patterns: [...others, ...(regex ? [{regex, message}] : [])]},
    ],
  },
});

const screens = '^@/(app|features|components|navigation)/';
const belowScreens = 'Nothing below the screens knows them.';

const noSpread = {
  selector: 'ObjectExpression > SpreadElement > ObjectExpression.argument',
  message: 'Write the fields into the object itself, without `...{}` around them.',
};
const noForcedRead = {
  selector: 'MemberExpression > TSNonNullExpression.object > Identifier.expression',
  message:
    'React Compiler reads this field while rendering, also out of a function that only runs later, and an empty value breaks the page. Write `value?.field`, or hand the function the value itself.',
};

export default tseslint.config(
  {ignores: ['node_modules', 'dist', '.expo', 'android', 'ios', '.build', '*.config.js']},
  ...tseslint.configs.recommended,
  {
    plugins: {'react-hooks': reactHooks},
    rules: {
      ...reactHooks.configs.recommended.rules,
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-empty-object-type': [
        'error',
        {allowInterfaces: 'with-single-extends'},
      ],
      '@typescript-eslint/no-require-imports': 'off',
      '@typescript-eslint/no-unused-vars': [
        'error',
        {argsIgnorePattern: '^_', varsIgnorePattern: '^_', ignoreRestSiblings: true},
      ],
      'no-console': 'error',
    },
  },
  {files: ['src/**'], rules: {'no-restricted-syntax': ['error', noSpread]}},
  {
    files: ['src/**/*.tsx', 'src/**/use*.ts'],
    ignores: ['**/*.test.*'],
    rules: {'no-restricted-syntax': ['error', noSpread, noForcedRead]},
  },
  // Imports point one way: features → components → services, Store, platform, styling → lib → contract.
  noImport(['app', 'navigation']),
  noImport(
    ['features'],
    '^(@/features/(?!.*Service$)|(\\.\\./){2}\\w)',
    'Of another feature only its service functions. What two features show moves to src/components; other screens are opened by their route.',
  ),
  noImport(['components'], '^@/features', 'Components know no feature: hand it in as a prop.'),
  noImport(['services', 'Store', 'styling'], screens, belowScreens),
  noImport(['platform'], screens, belowScreens, []),
  noImport(
    ['lib'],
    '^(@/(?!(lib|contract)/)|react(-|$))',
    'What needs React or the phone is no plain logic: it stands above src/lib.',
  ),
  noImport(['contract'], '^@/(?!contract/)', 'The contract knows nothing but itself.'),
  // A player or a page element is steered by setting its properties.
  {files: ['src/platform/**'], rules: {'react-hooks/immutability': 'off'}},
  {files: ['scripts/**', 'demo-school/**', 'e2e/**'], rules: {'no-console': 'off'}},
);
