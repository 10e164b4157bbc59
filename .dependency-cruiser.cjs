// Imports run one way. Each layer may use what stands above it in this list, never what stands below.
const layers = [
  ['Platform'],
  ['Utils', 'I18n', 'Theme', 'Locales'],
  ['Animations', 'Navigation', 'Mappers', 'Offline'],
  ['Components', 'Api'],
  ['Store'],
  ['Skeleton'],
  ['Pages', 'Widgets', 'Players'],
  ['Screens'],
  ['DevTools'],
  ['Shell'],
];
const folders = (list) => `^App/(${list.flat().join('|')})/`;

module.exports = {
  forbidden: [
    { name: 'no-cycles', severity: 'error', from: {}, to: { circular: true } },
    { name: 'no-missing-modules', severity: 'error', from: {}, to: { couldNotResolve: true } },
    {
      name: 'components-know-no-store',
      severity: 'error',
      from: { path: '^App/Components/' },
      to: { path: '^App/(Api|Mappers|Offline|Store)/' },
    },
    {
      name: 'api-knows-no-components',
      severity: 'error',
      from: { path: '^App/(Api|Store)/' },
      to: { path: '^App/Components/' },
    },
    {
      name: 'client-knows-no-sandbox',
      severity: 'error',
      from: { path: '^(App/|index.ts)' },
      to: { path: '^(sandbox|tests|scripts)/' },
    },
    ...layers.slice(0, -1).map((layer, i) => ({
      name: `${layer.join('-').toLowerCase()}-import-upwards-only`,
      severity: 'error',
      from: { path: folders(layer) },
      to: { path: folders(layers.slice(i + 1)) },
    })),
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: {
      extensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.js', '.json'],
      exportsFields: ['exports'],
      conditionNames: ['import', 'require', 'node', 'default'],
    },
  },
};
