import {
  create,
  type DescField,
  type DescMessage,
  fromBinary,
  fromJson,
  type JsonValue,
  type MessageInitShape,
  type MessageShape,
  toBinary,
} from '@bufbuild/protobuf';
import { RecordingHost } from '~/host/host.testing';
import type { HostMap, HostValue } from '~/host/port';
import { parseJsonMap } from '~/toolkit/json';
import { Signal } from '~/toolkit/signal';
import { type Operation, type Operations, operations, type RequestOf, type ResponseOf } from './operations';
import { User, UserLoginType } from './user';

/** What the service answers: null for no answer, and 'wrong' for one that the client can't use. */
type Answer<Name extends keyof Operations> = MessageInitShape<ResponseOf<Name>> | 'wrong' | null;

type Answers = {
  [Name in keyof Operations]?:
    | Answer<Name>
    | ((request: MessageShape<RequestOf<Name>>) => Answer<Name> | Promise<Answer<Name>>);
};

interface SentRequest {
  name: keyof Operations;
  message: unknown;
}

/** A service for tests, behind a host of its own. It answers as told, and notes what it is asked. */
export class TestService {
  readonly host = RecordingHost.install();
  /** What it answers to each operation. A request for any other operation gets no answer. */
  answers: Answers = {};
  private readonly _requests: SentRequest[] = [];

  constructor() {
    this.host.answers['preferences set'] = true;
    this.host.answers['connectivity check'] = 'wifi';
    this.host.answers['wj_network send'] = (request) => this._respond(request as HostMap);
  }

  signIn(userId = 1n): Promise<void> {
    return User.instance.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId });
  }

  signOut(): Promise<void> {
    return User.instance.update({ isLoggedIn: false });
  }

  /** What the service was asked, the oldest first. */
  requests<Name extends keyof Operations>(name: Name): MessageShape<RequestOf<Name>>[] {
    return this._requests
      .filter((request) => request.name === name)
      .map(({ message }) => message as MessageShape<RequestOf<Name>>);
  }

  countRequests(name: keyof Operations): number {
    return this.requests(name).length;
  }

  /**
   * Holds back the answers to all further requests until the function that it gives is called. What they say is decided
   * when the request comes.
   */
  holdAnswers(): () => void {
    const { reached, complete } = new Signal();
    const { answers } = this.host;
    const respond = answers['wj_network send'] as (request: HostValue) => Promise<HostValue>;
    answers['wj_network send'] = async (request) => {
      const answer = await respond(request);
      await reached;
      return answer;
    };
    return () => {
      answers['wj_network send'] = respond;
      complete();
    };
  }

  /** The parameters of each analytics event with this name. */
  loggedEvents(name: string): object[] {
    return this.host
      .argumentsOf('applog onEventV3')
      .map((args) => args as HostMap)
      .filter(({ event }) => event === name)
      .map(({ extJsonStr }) => parseJsonMap(String(extJsonStr)));
  }

  private async _respond({ url, body }: HostMap): Promise<HostMap> {
    const { pathname, searchParams } = new URL(String(url));
    const [name, operation] = Object.entries<Operation>(operations).find(
      ([, { path }]) => path.replace(/^\//, '') === pathname.slice(1),
    ) as [keyof Operations, Operation];
    // The request is noted before anything is awaited, so that a test sees it as soon as it is sent.
    const sent: SentRequest = { name, message: null };
    this._requests.push(sent);
    const schema = await operation.load();
    sent.message =
      operation.method === 'GET'
        ? readQuery(schema.request, searchParams)
        : fromBinary(schema.request, (body ?? new Uint8Array()) as Uint8Array);
    const given = this.answers[name] as unknown;
    const answer = typeof given === 'function' ? await given(sent.message) : given;
    if (!answer) return { status_code: 0 };
    if (answer === 'wrong') return { status_code: 500 };
    return { status_code: 200, headers: {}, body: toBinary(schema.response, create(schema.response, answer)) };
  }
}

function readQuery(schema: DescMessage, query: URLSearchParams) {
  const fields = schema.fields
    .map((field) => [field, query.get(field.name.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`))] as const)
    .filter(([, text]) => text)
    .map(([field, text]) => [field.jsonName, readField(field, text as string)]);
  return fromJson(schema, Object.fromEntries(fields));
}

function readField(field: DescField, text: string): JsonValue {
  if (field.fieldKind === 'list') return text.split(',');
  if (field.fieldKind === 'enum') return Number(text);
  return text === 'true' || text === 'false' ? text === 'true' : text;
}
