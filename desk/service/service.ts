import { join } from 'node:path';
import { create, type Message } from '@bufbuild/protobuf';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import type { WebSocket } from 'ws';
import { RespOfUploadImageSchema } from '~/data/messages';
import { type Operation, type Operations, operations } from '~/data/operations';
import { parseJsonMap, stringifyJson } from '~/toolkit/json';
import { fileOfBossClip } from '../media/boss-clips';
import { mediaFolder } from '../media/word-book';
import { pictureFolder, pictureUrl } from './addresses';
import { encode, leaveOutRoots, readRequest } from './answers';
import type { Learner } from './learner/learner';
import { stateGroups, states } from './learner/states';
import type { CoinTotals } from './learner/wallet';
import { Learners } from './learners';
import { openPage } from './pages/pages';
import { Pictures } from './pictures';
import { PushChannel } from './push';
import { specialAnswers } from './sample/special-answers';
import { Scenarios } from './scenarios';
import { conversationOf, takeFeedback } from './topics/feedback';
import { finishTask } from './topics/scholarship';
import { answers } from './topics/topics';

/** The stand-in for the real service. `desk/mount.ts` puts it into the desk's server. */
export interface Service {
  /**
   * Answers a request with the path that the client asked for; what it does not know gets status 404. Headers tell of
   * the phone: `x-desk-device`, its device id; `x-desk-user`, the id of the learner signed in there, if any;
   * `x-desk-newcomer`, if its learner began as a newcomer; `x-desk-clock`, its time in milliseconds; and `x-desk-zone`,
   * its time zone. Beside the service's own paths it knows
   * - `GET /account/profile`: the learner's name, picture and gender, for the account service inside the phone,
   * - `GET /media/<id>`: a clip or sound by its media id,
   * - `POST /desk/scenario` with the JSON text of `{operation, response}`: what to answer that phone from now on, null
   *   for the sample data. A response is the message as an object. Entries that begin with "$" say more: `$delay` in
   *   milliseconds, `$status` for a failure, `$broken` for an answer that is no message, and `$sample` for the sample
   *   data with only the given fields changed. With `$sample` and `$status`, the service does what it is asked, but its
   *   answer is lost. A list of responses answers one request with each, and then come the sample data. A text names a
   *   response from `sample/special-answers.ts`. In place of an operation, the name of a state from `learner/states.ts`
   *   puts the learner into that state; `GET /desk/scenario` lists all operations, responses and states,
   * - `GET /desk/record`: what the phone has reported of its learner, see `learner/record.ts`,
   * - `GET /desk/books`: what has come in and gone out of the learner's scholarship, see `learner/wallet.ts`,
   * - `POST /desk/push` with the JSON text of a push message: sends it to that phone; `GET /desk/push` tells what the
   *   phone has acknowledged.
   */
  fetch(request: Request): Promise<Response> | Response;
  /**
   * Takes a push connection, whose address has the path `/ws/v2` and the query `device_id`. Both sides send frames as
   * JSON texts: an object with the keys of the client's push frames (`service`, `method`, `payload_type`, …), in which
   * `payload` is text.
   */
  upgrade(socket: WebSocket, request: Request): void;
}

const operationsByName = new Map(Object.entries(operations) as [keyof Operations, Operation][]);

export function createService(): Service {
  const scenarios = new Map<string, Scenarios>();
  const pictures = new Pictures();
  const push = new PushChannel();
  const learners = new Learners(push);
  const app = new Hono();
  const deviceOf = (request: Request) => request.headers.get('x-desk-device') ?? '';
  const scenariosOf = (device: string) => {
    const deviceScenarios = scenarios.get(device) ?? new Scenarios();
    scenarios.set(device, deviceScenarios);
    return deviceScenarios;
  };

  for (const [name, operation] of operationsByName) {
    const answer = answers[name] as (learner: Learner, request: Message) => Record<string, unknown>;
    app.on(operation.method, operation.path, async ({ req }) => {
      const { request, response } = await operation.load();
      const message = await readRequest(request, req.raw);
      const learner = learners.of(req.raw);
      return scenariosOf(deviceOf(req.raw)).respond(name, response, () => {
        const sample = create(response, answer(learner, message));
        if (!learner.hasRoots) leaveOutRoots(sample);
        return sample;
      });
    });
  }

  app.post('/qel/client/v1/uploadImage', async ({ req }) => {
    const uri = await pictures.add((await req.formData()).get('upfile') as File);
    const message = create(RespOfUploadImageSchema, { uri, url: pictureUrl(uri) });
    return new Response(encode(RespOfUploadImageSchema, message));
  });
  app.post('/feedback/1/post_message/', async ({ req }) => {
    takeFeedback(learners.of(req.raw), await req.formData());
    return Response.json({ message: 'success' });
  });
  app.post('/feedback/2/list/', async ({ req }) => {
    const count = Number((await req.formData()).get('count'));
    return new Response(stringifyJson(conversationOf(learners.of(req.raw), count)));
  });

  app.get('/account/profile', ({ req }) => {
    const { name, avatar, gender } = learners.of(req.raw);
    return Response.json({ name, avatar, gender });
  });

  app.get('/media/:id{[\\w.-]+}', (context, next) => {
    // A clip may have several names, for the lists in which it comes more than once.
    const id = context.req.param('id').replace(/\.\d+(?=\.webm$)/, '');
    return serveStatic({ path: fileOfBossClip(id) ?? join(mediaFolder, id) })(context, next);
  });
  app.get(`${pictureFolder}*`, ({ req }) => pictures.respond(decodeURIComponent(req.path.slice(pictureFolder.length))));
  // The profile picture of an account that has it on another site. The desk stands in for that, too.
  app.get('/me.png', () => pictures.respond('people/9~400x400.png'));
  app.get('/:folder{[mc]}/*', ({ req }) => {
    const learner = learners.ofPage(req.raw);
    // If the address names a task, opening the page completes it.
    if (learner) finishTask(learner, Number(req.query('task')));
    return openPage(new URL(req.url), learner);
  });
  app.post('/m/vocabulary/exam', async ({ req, text }) => {
    const learner = learners.ofPage(req.raw);
    if (learner) learner.vocabularySize = Number(await req.text());
    return text('');
  });
  app.post('/c/withdrawal', ({ req, text }) => {
    const isPaid = learners.ofPage(req.raw)?.wallet.completeWithdrawal();
    return text('', isPaid ? 200 : 409);
  });

  app.get('/desk/scenario', () =>
    Response.json({
      operations: [...operationsByName.keys()],
      answers: specialAnswers,
      states: Object.entries(stateGroups).map(([group, states]) => [group, Object.keys(states)]),
    }),
  );
  app.get('/desk/record', ({ req }) => Response.json(learners.of(req.raw).record));
  app.get('/desk/books', ({ req }) => {
    const { wallet, orders } = learners.of(req.raw);
    return Response.json({ ...wallet.totals, orders: orders.length } satisfies CoinTotals);
  });
  app.post('/desk/scenario', async ({ req, text }) => {
    const { operation: name, response = null } = parseJsonMap(await req.text());
    const operation = operationsByName.get(name as keyof Operations);
    const putIntoState = states[String(name)];
    if (!operation && !putIntoState) return text(`There is no ${name}. States: ${Object.keys(states).join(', ')}`, 400);
    try {
      putIntoState?.(learners.of(req.raw));
      if (operation)
        scenariosOf(deviceOf(req.raw)).presetAnswer(String(name), (await operation.load()).response, response);
      return text('');
    } catch (error) {
      return text(String(error), 400);
    }
  });
  app.post('/desk/push', async ({ req, text }) => {
    const isSent = push.send(deviceOf(req.raw), await req.text());
    return isSent ? text('') : text('The phone has no push connection: it is offline, or nobody is signed in', 409);
  });
  app.get('/desk/push', ({ req }) => new Response(stringifyJson(push.acknowledgementsOf(deviceOf(req.raw)))));

  return {
    fetch: (request) => app.fetch(request),
    upgrade(socket, request) {
      const device = new URL(request.url).searchParams.get('device_id') ?? '';
      push.connect(device, socket);
      learners.deliver(device);
    },
  };
}
