import { type ESTree, parseSync, Visitor } from 'vite';

type Func = ESTree.Function | ESTree.ArrowFunctionExpression;

/**
 * The channels that a module of the client uses, each with one use: `getText` is a method that the module calls,
 * `→ back` one that it answers, and `event` means that it listens. For a module of the desk's host, the uses are the
 * methods that it provides. The name of a channel or method may come from constants and functions of the module; if it
 * can't be followed, this fails. An id within a channel's name becomes `<id>`.
 */
export function channelsInUse(file: string, source: string): [channel: string, use: string][] {
  const namesByNode = new Map<unknown, string>();
  const nodesByName = new Map<string, ESTree.Node>();
  const calls: { call: ESTree.CallExpression; enclosingFunctions: Func[] }[] = [];
  const enclosingFunctions: Func[] = [];
  const noteName = (prefix: string, key: ESTree.Node | null, value: ESTree.Node | null) => {
    if (key?.type !== 'Identifier' || !value) return;
    namesByNode.set(value, prefix + key.name);
    nodesByName.set(prefix + key.name, value);
  };
  const enter = (node: Func) => void enclosingFunctions.push(node);
  const leave = () => void enclosingFunctions.pop();
  new Visitor({
    VariableDeclarator: ({ id, init }) => noteName('', id, init),
    Property: ({ key, value }) => noteName('.', key, value),
    MethodDefinition: ({ key, value }) => noteName('.', key, value),
    FunctionDeclaration: (node) => {
      noteName('', node.id, node);
      enter(node);
    },
    'FunctionDeclaration:exit': leave,
    FunctionExpression: enter,
    'FunctionExpression:exit': leave,
    ArrowFunctionExpression: enter,
    'ArrowFunctionExpression:exit': leave,
    CallExpression: (call) => void calls.push({ call, enclosingFunctions: [...enclosingFunctions] }),
  }).visit(parseSync(file, source).program);

  const fail = (): never => {
    throw new Error(`${file} names a channel or a method in a way that can't be followed`);
  };

  /** All texts that an expression may stand for. */
  function textsOf(node: ESTree.Node | undefined, scope: Func[]): string[] {
    if (node?.type === 'Literal' && typeof node.value === 'string') return [node.value];
    if (node?.type === 'TemplateLiteral') return [node.quasis.map(({ value }) => value.cooked).join('<id>')];
    if (node?.type === 'MemberExpression' && node.property.type === 'Identifier') {
      const getter = nodesByName.get(`.${node.property.name}`);
      const body = getter?.type === 'FunctionExpression' ? getter.body?.body[0] : undefined;
      if (body?.type === 'ReturnStatement' && body.argument) return textsOf(body.argument, []);
    }
    if (node?.type === 'Identifier') {
      const owner = scope.findLast((func) => parametersOf(func).includes(node.name));
      if (!owner) return textsOf(nodesByName.get(node.name), []);
      const index = parametersOf(owner).indexOf(node.name);
      const callers = calls.filter(({ call }) => calleeOf(call) === namesByNode.get(owner));
      if (callers.length)
        return callers.flatMap((caller) => textsOf(caller.call.arguments[index], caller.enclosingFunctions));
    }
    return fail();
  }

  /** The methods that a handler answers: the names with which it, or a function it calls, compares its parameter. */
  function methodsAnsweredBy(handler: ESTree.Node | undefined, parameterIndex: number): string[] {
    if (handler?.type !== 'ArrowFunctionExpression' && handler?.type !== 'FunctionDeclaration') return [];
    const method = parametersOf(handler)[parameterIndex];
    const isMethod = (node: ESTree.Node) => node.type === 'Identifier' && node.name === method;
    const found: string[] = [];
    new Visitor({
      BinaryExpression: ({ left, right }) => void (isMethod(left) && found.push(...textsOf(right, []))),
      SwitchStatement: ({ discriminant, cases }) => {
        if (isMethod(discriminant)) found.push(...cases.flatMap(({ test }) => (test ? textsOf(test, []) : [])));
      },
      CallExpression: (call) => {
        const next = call.arguments.findIndex(isMethod);
        if (next >= 0) found.push(...methodsAnsweredBy(nodesByName.get(calleeOf(call) ?? ''), next));
      },
    }).visit({ type: 'Program', body: [handler] } as unknown as ESTree.Program);
    return found;
  }

  return calls.flatMap(({ call, enclosingFunctions }) => {
    const [channel, second] = call.arguments;
    const pairWithChannel = (uses: string[]) =>
      textsOf(channel, enclosingFunctions).flatMap((text) => uses.map((use): [string, string] => [text, use]));
    switch (calleeOf(call)) {
      case '.invoke':
      case '.ask':
        return pairWithChannel(textsOf(second, enclosingFunctions));
      case '.handle': {
        const methods = methodsAnsweredBy(second, 0);
        return methods.length ? pairWithChannel(methods.map((method) => `→ ${method}`)) : fail();
      }
      case 'listenToHost':
        return pairWithChannel(['event']);
      case '.provide':
        return pairWithChannel(keysOf(second));
      default:
        return [];
    }
  });
}

const parametersOf = ({ params }: Func) => params.map((param) => (param.type === 'Identifier' ? param.name : ''));

function keysOf(node: ESTree.Node | undefined): string[] {
  const properties = node?.type === 'ObjectExpression' ? node.properties : [];
  return properties.flatMap((one) => (one.type === 'Property' && one.key.type === 'Identifier' ? one.key.name : []));
}

/** The name of the called function, or that of a method with a dot before it. */
function calleeOf({ callee }: ESTree.CallExpression): string | undefined {
  if (callee.type === 'Identifier') return callee.name;
  if (callee.type !== 'MemberExpression' || callee.property.type !== 'Identifier') return undefined;
  return `.${callee.property.name}`;
}
