import * as codegen from '@bufbuild/protobuf/codegenv2';

export type * from '@bufbuild/protobuf/codegenv2';

/** Describes something when it is first looked into. All messages at once would hold up the start of a slow phone. */
const whenUsed = <Describe extends (...args: never[]) => object>(describe: Describe) =>
  ((...args) => {
    let made: object | undefined;
    const description = () => {
      made ??= describe(...args);
      return made;
    };
    return new Proxy({}, { get: (_, key) => Reflect.get(description(), key), has: (_, key) => key in description() });
  }) as Describe;

export const fileDesc = whenUsed(codegen.fileDesc);
export const messageDesc = whenUsed(codegen.messageDesc);
export const enumDesc = whenUsed(codegen.enumDesc);
