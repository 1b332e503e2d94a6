// Not a walk through the app but a look at its files: a screen whose code is incomplete would fail
// only when somebody opens it.

/** A busy machine reads them slowly. */
jest.setTimeout(60_000);

/** The files of each lazy import; a worker has one, which holds all its code. */
type Dependencies = {[index: number]: number; paths?: Record<number, string[] | string>};

const appUrl = process.env.TAVLORA_APP_URL!;
const read = async (file: string) => (await fetch(new URL(file, appUrl))).text();

/** The modules that a file brings, with what each of them asks for. */
const modulesIn = async (file: string) => {
  const found = new Map<number, Dependencies>();
  const define = (_code: unknown, id: number, needs: Dependencies) => found.set(id, needs);
  new Function('__d', '__r', await read(file))(define, () => undefined);
  return found;
};

const startFiles = async () => {
  const scripts = [...(await read('/')).matchAll(/<script src="([^"]+)"/g)].map(
    ([, file]) => file!,
  );
  return scripts.filter(file => !file.includes('__expo-metro-runtime'));
};

// A development server makes its files only when they are asked for, a plain build has Expo's own.
const {TAVLORA_APP_IS_BUILT: isBuilt, TAVLORA_PLAIN_BUILD: isPlain} = process.env;
const testBuild = isBuilt && isPlain !== 'true' ? test : test.skip;

testBuild('Every screen brings all the code it needs, and the first one no other', async () => {
  const files = new Map<string, Map<number, Dependencies>>();
  const lazy = new Map<number, string[]>();
  const open = await startFiles();
  const atStart = new Map((await Promise.all(open.map(modulesIn))).flatMap(found => [...found]));
  const noteLazyImports = (modules: Map<number, Dependencies>) => {
    for (const {paths = {}} of modules.values()) {
      for (const [id, names] of Object.entries(paths)) {
        if (typeof names === 'string') {
          continue;
        }
        const [first = '', ...others] = names;
        const folder = first.slice(0, first.lastIndexOf('/') + 1);
        lazy.set(Number(id), [first, ...others.map(file => folder + file)]);
      }
    }
  };
  noteLazyImports(atStart);
  // A map keeps visiting what is added on the way.
  for (const [, needed] of lazy) {
    for (const file of needed.filter(name => !files.has(name))) {
      files.set(file, await modulesIn(file));
      noteLazyImports(files.get(file)!);
    }
  }
  expect(lazy.size).toBeGreaterThan(20);

  const missing: string[] = [];
  for (const [start, needed] of lazy) {
    const there = new Map(needed.flatMap(file => [...files.get(file)!]));
    const reached = new Set([start]);
    for (const id of reached) {
      const needs = there.get(id) ?? atStart.get(id);
      if (!needs) {
        missing.push(`${needed[0]}: ${id}`);
        continue;
      }
      const {paths = {}, ...ids} = needs;
      Object.values(ids)
        .filter(each => each !== null && !(each in paths))
        .forEach(each => reached.add(each));
    }
    if (/\/SchoolCode-/.test(needed[0]!)) {
      expect([...there.keys()].filter(id => !reached.has(id))).toEqual([]);
    }
  }
  expect(missing).toEqual([]);
});
