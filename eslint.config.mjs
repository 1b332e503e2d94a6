import reactHooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

export default tseslint.config(
  {ignores: ['node_modules', 'dist', '.expo', 'android', 'ios', '.build', '*.config.js']},
  ...tseslint.configs.recommended,
  {
    plugins: {'react-hooks': reactHooks},
    rules: {
      ...reactHooks.configs.recommended.rules,
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-require-imports': 'off',
      '@typescript-eslint/no-unused-vars': [
        'error',
        {argsIgnorePattern: '^_', varsIgnorePattern: '^_', ignoreRestSiblings: true},
      ],
      'no-console': 'error',
    },
  },
  // A player or a page element is steered by setting its properties.
  {files: ['src/platform/**'], rules: {'react-hooks/immutability': 'off'}},
  {files: ['scripts/**', 'demo-school/**', 'e2e/**'], rules: {'no-console': 'off'}},
);
