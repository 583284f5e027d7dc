import { readdirSync, readFileSync } from 'node:fs';
import tables, { type BrowserName, type Identifier } from '@mdn/browser-compat-data/forLegacyNode';

/** Names that a browser may lack without harm. */
const harmless = new Set([
  // Without these, lines break and are spaced a little less well.
  ...['text-wrap', 'text-spacing-trim'],
  // Without it, a text field keeps its first height, and scrolls.
  'field-sizing',
  // Prevents a menu that only iOS has.
  '-webkit-touch-callout',
  // Hides a handle that text fields on iOS don't have.
  'resize',
  // Packages check whether these exist before they use them.
  ...['connection', 'fromHex', 'toHex'],
  // React calls these only for a component that the client doesn't use.
  ...['startViewTransition', 'skipTransition'],
  // This is a method of the host, not the browser's of the same name.
  'handle',
]);

/** The names that the compatibility `tables` have for the browsers in a build's target. */
const browsers: Record<string, BrowserName> = { chrome: 'webview_android', ios: 'safari_ios' };

/** A name that the bundle uses, and every feature in the compatibility `tables` that it may stand for. */
type Use = [name: string, features: (Identifier | undefined)[]];

/**
 * The names in a bundle that one of the oldest browsers, such as `chrome105`, doesn't know. This goes by names alone:
 * a new method isn't found if something older, or something that the bundle itself defines, has the same name.
 */
export function newerNames(bundle: string, oldest: string[]): string[] {
  const files = readdirSync(bundle, { recursive: true, encoding: 'utf8' });
  const read = (ending: string) =>
    files
      .filter((file) => file.endsWith(ending))
      .map((file) => readFileSync(`${bundle}/${file}`, 'utf8'))
      .join('\n');
  const styles = read('.css');
  const isKnown = (name: string, feature: Identifier) =>
    oldest.every((browser) => {
      const [, system = '', version] = /^([a-z]+)([\d.]+)$/.exec(browser) ?? [];
      const support = [feature.__compat?.support[browsers[system] as BrowserName] ?? []].flat();
      return support.some(
        ({ version_added: since, flags, prefix }) =>
          since &&
          Number.parseFloat(since.replace('≤', '')) <= Number(version) &&
          !flags &&
          (!prefix || styles.includes(prefix + name)),
      );
    });
  const newer = [...usesInStyles(styles), ...usesInScripts(read('.js'))].filter(([name, all]) => {
    const features = all.filter((feature) => feature?.__compat) as Identifier[];
    return features.length && !features.some((feature) => isKnown(name, feature)) && !harmless.has(name);
  });
  return [...new Set(newer.map(([name]) => name))];
}

/** The properties, functions, units, selectors and rules that style sheets use. */
function usesInStyles(styles: string): Use[] {
  const { properties = {}, selectors = {}, types = {}, 'at-rules': rules = {} } = tables.css;
  const { viewport_percentage_units_dynamic: dvh } = types.length ?? {};
  const functionsAndUnits = Object.assign({ dvh, svh: dvh, lvh: dvh }, ...Object.values(types), types);
  const uses: Use[] = [];
  for (const [, text = '', end] of styles.replace(/"[^"]*"|url\([^")]*\)/g, '').matchAll(/([^{};]+)([{};])/g)) {
    if (end === '{') {
      for (const [, name = ''] of text.matchAll(/:([a-z-]+)/g)) uses.push([`:${name}`, [selectors[name]]]);
      for (const [, name = ''] of text.matchAll(/@([a-z-]+)/g)) uses.push([`@${name}`, [rules[name]]]);
    } else {
      const [property = '', value = ''] = text.split(':');
      uses.push([property, [properties[property]]]);
      for (const [, name = ''] of value.matchAll(/([a-z-]+)\(/g)) uses.push([`${name}()`, [functionsAndUnits[name]]]);
      for (const [, unit = ''] of value.matchAll(/(?<![#\w])[\d.]+([a-z]+)/g)) {
        uses.push([`1${unit}`, [functionsAndUnits[unit]]]);
      }
    }
  }
  return uses;
}

/**
 * The names that scripts call or look into, except those that they define themselves. A name that is only checked for
 * doesn't count, since that does no harm.
 */
function usesInScripts(scripts: string): Use[] {
  const globals = { ...tables.api, ...tables.javascript.builtins };
  const features = new Map<string, Identifier[]>();
  for (const members of [globals, ...Object.values(globals)]) {
    for (const [key, feature] of Object.entries(members)) {
      const name = key.replace(/_static$/, '');
      features.set(name, [...(features.get(name) ?? []), feature]);
    }
  }
  const own = new Set([...scripts.matchAll(/([\w$]+)(?:\([^()]*\)\{|:|=[^=])/g)].map(([, name]) => name));
  // Except after `new`, a name after a space or a quote doesn't count: it may be a word in a text.
  const used = scripts.matchAll(/(?:\bnew |[.=(,;:{}?&|!])([a-z]\w+)(?=[.(])/gi);
  const names = new Set([...used].map(([, name = '']) => name));
  return [...names].filter((name) => !own.has(name)).map((name) => [name, features.get(name) ?? []]);
}
