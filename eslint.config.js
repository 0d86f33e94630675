const expo = require('eslint-config-expo/flat')

// Imports go one way: presentation → application → infrastructure → domain → shared, and platform uses only shared.
// Entities are types alone, which every layer may speak of.
const layers = ['presentation', 'application', 'infrastructure', 'domain', 'shared']
const zone = (target, from) => ({
  target: `./src/${target}`,
  from: `./src/${from}`,
  ...(from === 'domain' && { except: ['./entities'] }),
})
const zones = [
  ...layers.flatMap((layer, i) => layers.slice(0, i).map((from) => zone(layer, from))),
  ...layers.slice(0, -1).map((from) => zone('platform', from)),
]

const resolveFirst = (...suffixes) => ({
  'import/resolver': {
    node: false,
    typescript: { extensions: [...suffixes, '.ts', '.tsx', '.js', '.jsx', '.json', '.d.ts'] },
  },
})

module.exports = [
  ...expo,
  { ignores: ['dist*', 'android', '.cache', 'node_modules'] },
  // TypeScript checks the same, and this one reads each library whole.
  { rules: { 'import/namespace': 'off' } },
  {
    files: ['src/**/*.{ts,tsx}'],
    settings: resolveFirst('.android.ts', '.android.tsx'),
    rules: {
      'import/no-restricted-paths': ['error', { basePath: __dirname, zones }],
      'no-restricted-properties': ['error', { property: 'toSorted', message: "The phone's engine lacks it." }],
    },
  },
  {
    // The rest of the app never asks which build it is in: what differs is a facility, and what looks is handed in.
    files: ['src/**/*.web.{ts,tsx}'],
    ignores: ['src/platform/**'],
    rules: {
      'no-restricted-syntax': [
        'error',
        { selector: 'Program', message: 'Files for the browser live in src/platform.' },
      ],
    },
  },
  { files: ['src/**/*.web.{ts,tsx}'], settings: resolveFirst('.web.ts', '.web.tsx') },
  { files: ['*.js', 'config/*.js'], languageOptions: { globals: { __dirname: 'readonly', jest: 'readonly' } } },
]
