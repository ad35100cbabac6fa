/*
 * Gathers the native sources of the linked packages for one platform and sends them through three
 * readers: one for codegen specifications, one for functions marked by macros or annotations, one
 * for Expo's definitions. The readers fill shared records keyed by module name, so a later module
 * of the same name replaces an earlier one. The types they find are what calls are later compared
 * with, argument by argument. Paths are relative, so the process has to run in the folder that
 * holds node_modules.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { SchemaType } from '@react-native/codegen/lib/CodegenSchema';
import { FlowParser } from '@react-native/codegen/lib/parsers/flow/parser';
import { TypeScriptParser } from '@react-native/codegen/lib/parsers/typescript/parser';
import { dependencies } from '../../package.json';

/**
 * What the native halves of the installed libraries offer, read from their own sources: modules, functions and the
 * types that these take. A new library needs nothing here.
 */
export type PlatformName = 'ios' | 'android';
/**
 * 'any' stands for a type that no pattern recognised, and the comparison accepts every value for
 * it.
 */
type Kind = 'string' | 'number' | 'boolean' | 'array' | 'object' | 'function' | 'any';
/**
 * With mayLack, both null and undefined pass. Without `fields` or `of`, the inside of an object or
 * array isn't compared.
 */
type Type = { kind: Kind; mayLack: boolean; fields?: Record<string, Type>; of?: Type };
export type NativeFunction = {
  /** Nothing when the source doesn't say. */
  takes?: Type[];
  /**
   * Expo's synchronous functions have 'any' here, as their return type isn't read.
   */
  gives: Kind | 'promise' | 'nothing';
};
type Functions = Record<string, NativeFunction>;
export type ExpoModule = {
  functions: Functions;
  classes: string[];
  props: string[];
  events: string[];
};
export type Surface = {
  modules: Record<string, Functions>;
  expo: Record<string, ExpoModule>;
  /** React Native's own switches. */
  flags: Record<string, unknown>;
};

const packages = 'node_modules';
const reactNative = join(packages, 'react-native');
const read = (file: string) => readFileSync(file, 'utf8');
const withoutComments = (text: string) =>
  text.replace(/\/\*[*\s][\s\S]*?\*\//g, '').replace(/(^|\s)\/\/.*$/gm, '$1');

/**
 * Folders passed over at every depth. The pattern covers the whole name: 'test' is left out,
 * 'testing' would be read.
 */
const aside =
  /^(node_modules|__tests__|__mocks__|test|androidTest|example|lib|macos|windows|FBReactNativeSpec)$/;
/**
 * A folder that doesn't exist gives an empty list, so callers may name folders that only some
 * packages have. The pattern is tried on the file's name, not on its path.
 */
function filesIn(folder: string, wanted: RegExp): string[] {
  if (!existsSync(folder)) return [];
  return readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return aside.test(entry.name) ? [] : filesIn(path, wanted);
    return wanted.test(entry.name) ? [path] : [];
  });
}

/** The packages that a build links: those that the project names, and what Expo's bring along. */
function libraries(): string[] {
  const found = new Set<string>();
  const add = (name: string) => {
    const file = join(packages, name, 'package.json');
    // Names already found end the recursion, which matters when packages depend on each other in a
    // circle. That is why a name is added before its dependencies are visited.
    if (found.has(name) || !existsSync(file)) return;
    found.add(name);
    if (/^@?expo\b/.test(name)) Object.keys(JSON.parse(read(file)).dependencies ?? {}).forEach(add);
  };
  Object.keys(dependencies).forEach(add);
  return [...found].map((name) => join(packages, name));
}

/** The text between the bracket at `start` and its partner. */
function inBrackets(text: string, start: number): string {
  // One counter serves all three kinds of bracket, and `start` must point at an opening one. For
  // '(a, (b))' it runs 1, 2, 1, 0 and the result is 'a, (b)'. Text that ends before the counter is
  // back at zero gives an empty string.
  let depth = 0;
  for (let at = start; at < text.length; at++) {
    if ('({['.includes(text.charAt(at))) depth++;
    if (')}]'.includes(text.charAt(at)) && --depth === 0) return text.slice(start + 1, at);
  }
  return '';
}

/**
 * Splits only at commas outside brackets: 'a: Map<String, Int>, b: Int' gives two parts, not
 * three. Arrows are removed first because their '>' would count as a closing bracket. Empty parts
 * are dropped, so an empty list gives no parts and a trailing comma does no harm.
 */
function splitAtCommas(text: string): string[] {
  const parts = [''];
  let depth = 0;
  for (const letter of text.replaceAll('->', '')) {
    if ('([<{'.includes(letter)) depth++;
    if (')]>}'.includes(letter)) depth--;
    if (letter === ',' && depth === 0) parts.push('');
    else parts.push(parts.pop() + letter);
  }
  return parts.map((part) => part.trim()).filter(Boolean);
}

// --- Modules with a specification, from which React Native makes the bridge

type Annotation = {
  type: string;
  name?: string;
  typeAnnotation?: Annotation;
  elementType?: Annotation;
  properties?: readonly { name: string; optional: boolean; typeAnnotation: Annotation }[];
};
type Aliases = Record<string, Annotation>;

const kinds: [RegExp, Kind][] = [
  [/^String/, 'string'],
  [/^(Number|Float|Double|Int32)/, 'number'],
  [/^Boolean/, 'boolean'],
  [/^Array/, 'array'],
  [/^Function/, 'function'],
  [/^(Generic)?Object/, 'object'],
];

/**
 * Takes off a nullable wrapper and remembers it as mayLack, then follows an alias with that mark
 * kept. An alias that isn't in the map falls through and becomes 'any'. Fields and array items are
 * read by the same function, each field with its own `optional`.
 */
function readType(type: Annotation, aliases: Aliases, mayLack = false): Type {
  if (type.type === 'NullableTypeAnnotation' && type.typeAnnotation)
    return readType(type.typeAnnotation, aliases, true);
  const alias = type.type === 'TypeAliasTypeAnnotation' && aliases[type.name ?? ''];
  if (alias) return readType(alias, aliases, mayLack);
  const fields = type.properties?.map(({ name, optional, typeAnnotation }) => [
    name,
    readType(typeAnnotation, aliases, optional),
  ]);
  return {
    kind: kinds.find(([pattern]) => pattern.test(type.type))?.[1] ?? 'any',
    mayLack,
    ...(fields && { fields: Object.fromEntries(fields) }),
    ...(type.elementType && { of: readType(type.elementType, aliases) }),
  };
}

function readSpecification(schema: SchemaType, found: Surface['modules']) {
  for (const module of Object.values(schema.modules)) {
    // A schema can describe view components as well, which have no methods to read.
    if (module.type !== 'NativeModule') continue;
    const aliases = module.aliasMap as Aliases;
    const functions = module.spec.methods.map(({ name, typeAnnotation }) => {
      // An optional method comes wrapped as nullable; its parameters and result are on the inner
      // annotation.
      const type =
        typeAnnotation.type === 'NullableTypeAnnotation'
          ? typeAnnotation.typeAnnotation
          : typeAnnotation;
      const { type: given } = type.returnTypeAnnotation;
      const gives =
        given === 'PromiseTypeAnnotation'
          ? 'promise'
          : given === 'VoidTypeAnnotation'
            ? 'nothing'
            : readType(type.returnTypeAnnotation as Annotation, aliases).kind;
      const takes = type.params.map((param) =>
        readType(param.typeAnnotation as Annotation, aliases, param.optional),
      );
      return [name, { takes, gives }] as const;
    });
    found[module.moduleName] = Object.fromEntries(functions);
  }
}

// --- Modules of the older kind: each function is marked in the native source

const nativeKinds: [RegExp, Kind][] = [
  [/^(NSString|String|CharSequence)/, 'string'],
  [/^(BOOL|bool|boolean|Boolean|Bool)\b/, 'boolean'],
  [/^(NSNumber|NSInteger|CGFloat|double|float|int|long|Double|Float|Int|Integer|Long)\b/, 'number'],
  [/^(NSDictionary|ReadableMap|Map<|HashMap<|\[.*:.*\])/, 'object'],
  [/^(NSArray|ReadableArray|List<|Array<|ByteArray|\[.*\])/, 'array'],
  [/^(RCTResponse|Callback)/, 'function'],
];
const nativeType = (written: string, mayLack: boolean): Type => {
  const plain = written.replace(/@\w+(\([^)]*\))?\s*|\bfinal\b|\b_?\w*null\w*\b/gi, '').trim();
  return { kind: nativeKinds.find(([pattern]) => pattern.test(plain))?.[1] ?? 'any', mayLack };
};

/** Objective-C takes nothing for any object that isn't marked as `nonnull`. */
const objectiveType = (written: string) =>
  nativeType(written, /\*|\bid\b/.test(written) && !/nonnull/i.test(written));

function readObjectiveC(text: string, found: Surface['modules']) {
  for (const [, given, swift] of text.matchAll(
    /RCT_EX(?:PORT_MODULE(?:_NO_LOAD)?\(([^),]*)|TERN_(?:REMAP_)?MODULE\(\s*(\w+))/g,
  )) {
    // The last resort for a name, when the macro's brackets are empty: the class without its
    // prefix, so RCTLinking becomes Linking.
    const inClass = /@implementation\s+(?:RCT)?(\w+)/.exec(text)?.[1];
    const functions: Functions = {};
    for (const macro of text.matchAll(/RCT_(?:EXPORT|REMAP|EXTERN)_(?:_?\w+_)?METHOD\w*\s*\(/g)) {
      // The match ends with the opening bracket, so its last character is where the search for the
      // partner begins.
      const signature = inBrackets(text, macro.index + macro[0].length - 1);
      const name = /\w+/.exec(signature)?.[0] ?? '';
      // Each type stands in brackets after a colon, with one more level of brackets allowed
      // inside. From 'open:(NSString *)url resolve:(RCTPromiseResolveBlock)resolve' come two
      // types; the second marks a promise and is left out of the arguments, so `open` takes one
      // string that may lack.
      const types = [...signature.matchAll(/:\s*\(((?:[^()]|\([^()]*\))*)\)/g)].map(
        ([, type = '']) => type,
      );
      const isPromise = types.some((type) => /Promise/.test(type));
      functions[name] = {
        takes: types.filter((type) => !/Promise/.test(type)).map(objectiveType),
        gives: isPromise ? 'promise' : 'nothing',
      };
    }
    // Constants come by a function too.
    if (/constantsToExport/.test(text)) functions.getConstants = { takes: [], gives: 'object' };
    found[given?.trim() || swift || inClass || ''] = functions;
  }
}

/** Of a constant, or of the text itself. */
const textOf = (source: string, written = '') =>
  /^"(.*)"$/.exec(written)?.[1] ??
  new RegExp(`\\b${written.split('.').pop()}\\b[^=\\n]*=\\s*"([^"]+)"`).exec(source)?.[1];

function readJava(text: string, found: Surface['modules']) {
  if (!text.includes('@ReactMethod')) return;
  // The name is either a literal or a constant, in Java or Kotlin; textOf later looks up a
  // constant's value in the same text.
  const given = /getName\(\)(?::\s*String)?\s*(?:\{\s*return|=)\s*("?[\w.]+"?)/.exec(text)?.[1];
  const functions: Functions = {};
  const marked =
    /@ReactMethod(?:\([^)]*\))?\s*(?:@\w+(?:\([^)]*\))?\s*)*(?:(?:override|public|final)\s+)*(?:(fun)|[\w<>.]+)\s+(\w+)\s*\(([^{=]*?)\)\s*(?::\s*\w+\??\s*)?[{=]/g;
  for (const [, isKotlin, name = '', list = ''] of text.matchAll(marked)) {
    const types = splitAtCommas(list).map((one) =>
      isKotlin ? one.replace(/^[^:]*:\s*/, '') : one.replace(/\s+\w+$/, ''),
    );
    // A promise at the end is supplied by the bridge and not by the caller, so it is taken off
    // before the arguments are listed.
    const isPromise = /Promise$/.test(types.at(-1) ?? '');
    if (isPromise) types.pop();
    // In Kotlin only a type ending in '?' may lack. In Java everything may, except the four
    // primitives listed here, which can't hold null.
    functions[name] = {
      takes: types.map((type) =>
        nativeType(
          type,
          isKotlin ? type.endsWith('?') : !/^(double|float|int|boolean)$/.test(type),
        ),
      ),
      gives: isPromise ? 'promise' : 'nothing',
    };
  }
  if (/getConstants\(\)/.test(text)) functions.getConstants = { takes: [], gives: 'object' };
  found[textOf(text, given) ?? ''] = functions;
}

// --- Expo's modules, which Swift and Kotlin define in the same words

const quoted = (text = '') => [...text.matchAll(/"(\w+)"/g)].map(([, name = '']) => name);

function readDefinition(file: string, found: Surface['expo']) {
  const text = withoutComments(read(file));
  const start = text.search(/\bModuleDefinition\s*\{/);
  // The caller tested the text with its comments. A definition that stands only in a comment is
  // gone by now and ends here.
  if (start < 0) return;
  const definition = inBrackets(text, text.indexOf('{', start));
  const module: ExpoModule = {
    functions: {},
    classes: [],
    props: [...definition.matchAll(/\bProp(?:<[^>]*>)?\(\s*"(\w+)"/g)].map(([, name = '']) => name),
    events: [...definition.matchAll(/\bEvents\(([\s\S]*?)\)/g)].flatMap(([, list]) => quoted(list)),
  };
  let name: string | undefined;
  let classEnd = 0;
  const entries =
    /\b(Name|Async\w*Function\w*|Function\w*|Class)(?:<[\w<>?, ]*>)?\(\s*("?\w+"?)(?:\.self|::class)?/g;
  for (const entry of definition.matchAll(entries)) {
    const [whole, word = '', written = ''] = entry;
    // Functions inside a Class block belong to that class and mustn't be listed as the module's
    // own.
    if (entry.index < classEnd) continue;
    // A quoted name loses its quotes and a bare word is looked up as a constant. When neither
    // works, as for a class given by its type, the word itself is the name.
    const called = textOf(text, written) ?? written;
    const end = entry.index + whole.length;
    if (word === 'Name') name ??= called;
    else if (word === 'Class') {
      module.classes.push(called);
      const block = definition.indexOf('{', end);
      classEnd = block + inBrackets(definition, block).length;
    } else {
      // `("x") { a: A, b: B? ->`, `("x") Coroutine { …`, `("x") { (a: A, b: B?) -> C in`; or a function's name.
      const body = /^[^{},]*\)\s*(?:Coroutine\s*)?\{\s*(?:\[[^\]]*\]\s*)?/.exec(
        definition.slice(end),
      );
      const rest = definition.slice(end + (body?.[0].length ?? 0));
      const list = rest.startsWith('(')
        ? inBrackets(rest, 0)
        : /^((?:\w+\s*:\s*[^\n{}]*?,?\s*)+)->/.exec(rest)?.[1];
      // From '{ url: String, force: Boolean? ->' remain 'String' and 'Boolean?': a string that
      // must be there and a boolean that may lack.
      const types = splitAtCommas(list ?? '').map((one) => one.replace(/^[^:]*:\s*/, ''));
      // Without a readable body, as when a function is passed by name, `takes` is undefined. That
      // means unknown, whereas an empty list means no arguments.
      module.functions[called] = {
        takes: body
          ? types
              .filter((type) => !/^Promise$/.test(type))
              .map((type) => nativeType(type, type.endsWith('?')))
          : undefined,
        gives: word.startsWith('Async') ? 'promise' : 'any',
      };
    }
  }
  found[name ?? basename(file).replace(/\..*/, '')] = module;
}

/**
 * Both platforms get the defaults from these Android sources. The new architecture's file is read
 * second, so its values replace the general ones of the same name. Values go through JSON.parse:
 * true, false and plain numbers work, and other expressions would throw.
 */
function readFlags(): Surface['flags'] {
  const folder = join(
    reactNative,
    'ReactAndroid/src/main/java/com/facebook/react/internal/featureflags',
  );
  return Object.fromEntries(
    ['', 'NewArchitecture']
      .map((kind) => read(join(folder, `ReactNative${kind}FeatureFlagsDefaults.kt`)))
      .flatMap((text) => [...text.matchAll(/override fun (\w+)\(\): \w+ = ([\w.]+)/g)])
      .map(([, name, value = '']) => [name, JSON.parse(value)]),
  );
}

export function readSurface(platform: PlatformName): Surface {
  const surface: Surface = { modules: {}, expo: {}, flags: readFlags() };
  const isIOS = platform === 'ios';
  const native = isIOS ? /\.(mm?|h|swift)$/ : /\.(kt|java)$/;
  const typed = new TypeScriptParser();
  const flow = new FlowParser();
  for (const folder of libraries()) {
    const isCore = folder === reactNative;
    const folders = isCore
      ? isIOS
        ? ['React', 'Libraries']
        : ['ReactAndroid/src/main']
      : isIOS
        ? ['ios', 'apple']
        : ['android'];
    const sources = folders.flatMap((name) => filesIn(join(folder, name), native));
    // Kept in the order of `sources`, since the loop below pairs the two by index.
    const texts = sources.map(read);
    const whole = texts.join('\n');
    const { codegenConfig } = JSON.parse(read(join(folder, 'package.json')));
    const specifications = isCore
      ? join(reactNative, 'src/private/specs_DEPRECATED/modules')
      : codegenConfig && join(folder, codegenConfig.jsSrcsDir);
    // The lookbehind leaves out declaration files: NativeFoo.ts is read, NativeFoo.d.ts isn't.
    for (const file of specifications
      ? filesIn(specifications, /^Native.*(?<!\.d)\.[jt]sx?$/)
      : []) {
      // A specification counts only if this platform's sources mention its file name, which keeps
      // out modules that have no native half here.
      if (!whole.includes(basename(file).replace(/\..*/, ''))) continue;
      const parser = file.endsWith('.js') ? flow : typed;
      readSpecification(parser.parseFile(file), surface.modules);
    }
    for (const [index, file] of sources.entries()) {
      const text = texts[index] ?? '';
      // Expo's definitions are looked for in every package. The older markers are read only where
      // there is no specification, as the modules of the others have been read from theirs.
      if (/\bModuleDefinition\s*\{/.test(text)) readDefinition(file, surface.expo);
      else if (!isCore && !codegenConfig)
        (isIOS ? readObjectiveC : readJava)(withoutComments(text), surface.modules);
    }
  }
  return surface;
}

/** How many arguments a function takes: so many, up to so many, or any number. */
export type Count = 'exact' | 'most' | 'any';

/**
 * Names the first place where a value doesn't fit, with its path: { user_id: 5 } against a string
 * field gives 'argument 1.user_id is a number, not a string'. Fields that the type doesn't know
 * are passed over without a word.
 */
function misfit(
  value: unknown,
  { kind, mayLack, fields, of }: Type,
  at: string,
): string | undefined {
  if (kind === 'any') return undefined;
  if (value === undefined || value === null)
    return mayLack ? undefined : `${at} is ${value}, not a ${kind}`;
  // For an array typeof says 'object', so arrays have to be told apart first.
  const actual = Array.isArray(value) ? 'array' : typeof value;
  if (actual !== kind) return `${at} is a ${actual}, not a ${kind}`;
  const inner = Object.entries(fields ?? {}).map(
    ([name, type]) => [(value as Record<string, unknown>)[name], type, `${at}.${name}`] as const,
  );
  const items = of ? (value as unknown[]).map((item, i) => [item, of, `${at}[${i}]`] as const) : [];
  return [...inner, ...items]
    .map(([inside, type, place]) => misfit(inside, type, place))
    .find(Boolean);
}

/** Why a native half refuses a call; nothing when it takes it. */
export function refusal(given: unknown[], takes: Type[], count: Count): string | undefined {
  // With 'most', one argument for two types passes this check, but the second is then compared as
  // undefined and refused unless it may lack. With 'any', surplus arguments aren't looked at.
  if (
    count === 'exact'
      ? given.length !== takes.length
      : count === 'most' && given.length > takes.length
  )
    return `${given.length} arguments instead of ${takes.length}`;
  return takes.map((type, i) => misfit(given[i], type, `argument ${i + 1}`)).find(Boolean);
}
