// Imports run one way. Each layer may use what stands above it in this list, never what stands below.
const layers = [
  ['Platform/'],
  ['Utils/Basics/'],
  ['Locales/', 'I18n/', 'Theme/'],
  ['Utils/(?!Basics/)'],
  ['Animations/', 'Navigation/', 'Mappers/', 'Offline/Database/'],
  ['Components/', 'Api/'],
  ['Offline/(?!Database/)'],
  ['Store/'],
  ['Requests/'],
  ['Skeleton/'],
  ['Pages/'],
  ['Players/'],
  ['Widgets/'],
  ['Screens/'],
  ['DevTools/'],
  ['Shell/'],
];
/**
 * Builds one pattern anchored at App/ from a single layer or from a list of layers, since flat()
 * leaves the first as it is and opens the second. The layer with Locales/ becomes
 * ^App/(Locales/|I18n/|Theme/). Entries are parts of a regular expression, so a lookahead such as
 * (?!Basics/) keeps its meaning.
 */
const folders = (list) => `^App/(${list.flat().join('|')})`;
const forbid = (name, from, to) => ({ name, severity: 'error', from, to });

// An import leads to another file in a browser than on a phone, so `npm run cycles` follows both.
const twinExtensions = process.env.TWINS === 'phone' ? [] : ['.web.tsx', '.web.ts'];

// $1 in a target stands for what the first group of the source caught, so App/Widgets/Foo/ may
// import from itself and from shared. The 16 layers give 15 layer rules, as the last has nothing
// beneath it. Files of one layer may import each other, so only the named rules keep Components/
// and Api/ apart.
module.exports = {
  forbidden: [
    forbid('no-cycles', {}, { circular: true }),
    forbid('no-missing-modules', {}, { couldNotResolve: true }),
    forbid('components-know-no-store', { path: '^App/Components/' }, { path: '^App/(Api|Mappers|Offline|Store)/' }),
    forbid('api-knows-no-components', { path: '^App/(Api|Offline|Store)/' }, { path: '^App/Components/' }),
    forbid(
      'client-knows-no-sandbox',
      { path: '^(App/|index.ts)', pathNot: '\\.test\\.tsx?$' },
      { path: '^(sandbox|tests|scripts)/' },
    ),
    forbid(
      'widgets-keep-apart',
      { path: '^App/Widgets/([^/]+)/' },
      { path: '^App/Widgets/', pathNot: '^App/Widgets/($1|shared)/' },
    ),
    forbid(
      'areas-of-screens-keep-apart',
      { path: '^App/Screens/(PreLogin|PostLogin/[^/]+)/' },
      { path: '^App/Screens/[^/]+/', pathNot: ['^App/Screens/$1/', '^App/Screens/(PreLogin|PostLogin/[^/]+)/shared/'] },
    ),
    ...layers
      .slice(0, -1)
      .map((layer, i) =>
        forbid(`layer-${i + 1}-imports-upwards-only`, { path: folders(layer) }, { path: folders(layers.slice(i + 1)) }),
      ),
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: {
      extensions: [...twinExtensions, '.tsx', '.ts', '.js', '.json'],
      exportsFields: ['exports'],
      conditionNames: ['import', 'require', 'node', 'default'],
    },
  },
};
