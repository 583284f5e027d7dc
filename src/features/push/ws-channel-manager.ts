import { Status } from '~/data/message-db';
import { getWsUri } from '~/data/network-config';
import { User } from '~/data/user';
import { CommonPlugin } from '~/host/common';
import { deployment } from '~/host/deployment';
import { hostPort } from '~/host/port';
import {
  payloadDataFromJson,
  type WsChannelConfig,
  type WsChannelPayload,
  Wschannel,
  type WsEvent,
} from '~/host/wschannel';
import { clock } from '~/toolkit/clock';
import { parseJsonMap } from '~/toolkit/json';
import { MessageManager } from './message-manager';

/** Keeps the push channel connected while a learner is signed in, and takes in what comes over it. */
export class WsChannelManager {
  static readonly instance = new WsChannelManager();

  /** The learner for whom the channel was opened. */
  private _channelUserId: bigint | null = null;

  init(): void {
    Wschannel.instance.addObserver(this, (event) => this._onEvent(event));
    User.instance.learnerNotifier.addListener(this._onLearnerChange);
    void this._connect();
  }

  dispose(): void {
    User.instance.learnerNotifier.removeListener(this._onLearnerChange);
    Wschannel.instance.removeObserver(this);
  }

  private readonly _onLearnerChange = (): void => {
    if (User.instance.isLoggedIn) MessageManager.instance.reload();
    else MessageManager.instance.clear();
    void this._connect();
  };

  private async _connect(): Promise<void> {
    const channel = Wschannel.instance;
    const user = User.instance;
    if (!(await user.isLogin())) {
      if ((await channel.isConnected()) && !user.isLoggedIn) await channel.disconnect();
      return;
    }
    const config = await createConfig();
    // The learner may have signed out meanwhile.
    if (!user.isLoggedIn) return;
    this._channelUserId = user.userId;
    await Promise.all([channel.configure(config), channel.connect()]);
  }

  private _onEvent({ type, value }: WsEvent): void {
    console.log(`WsEventType.${type}`);
    if (type === 'onMessage') this._onMessage(value).catch((error) => console.log(`A push message is lost: ${error}`));
  }

  private async _onMessage({ payload }: WsChannelPayload): Promise<void> {
    const user = User.instance;
    await user.initialize();
    if (user.userId === null || !payload) return;
    const message = parseJsonMap(new TextDecoder('utf-8', { fatal: true }).decode(payload));
    const userId = toInteger(message.user_id);
    const messageId = toInteger(message.message_id);
    acknowledge(userId, messageId);
    await MessageManager.instance.onMessageArrive({
      // With the `user_id` 0, a message is for the learner for whom the channel was opened.
      userId: userId || (this._channelUserId ?? user.userId),
      messageId,
      messageType: Number(toInteger(message.message_type)),
      payload: String(message.Payload),
      sendTime: toTime(message.send_time),
      expireTime: toTime(message.expire_time),
      status: Status.unread,
    });
  }
}

/** Throws for what `BigInt` doesn't take, such as a fraction or null. */
const toInteger = (value: unknown) => BigInt(value as string);

const toTime = (value: unknown) => (value === undefined || value === null ? null : Number(toInteger(value)));

function acknowledge(userId: bigint, messageId: bigint): void {
  const payload = payloadDataFromJson({ user_id: userId, msg_ids: [messageId], ack_time: clock.now() });
  Wschannel.instance
    .sendPayload({ service: 2, method: 1, payload_type: 'json', payload_encoding: 'UTF-8', payload })
    .catch(() => false)
    .then((isSent) => console.log(`arrived:${isSent}`));
}

async function createConfig(): Promise<WsChannelConfig> {
  const appInfo = await CommonPlugin.getAppInfo();
  const wsUri = await getWsUri();
  console.log(`wsUri:${wsUri}`);
  const config = { app_id: 1638, fpid: 77, access_key: deployment.pushAccessKey, urls: [wsUri] };
  if (!appInfo || !Object.keys(appInfo).length) return config;
  const version =
    hostPort().platform === 'android' ? (appInfo.update_version_code ?? 1000) : (appInfo.version_code ?? 100);
  return {
    ...config,
    device_id: toInteger(appInfo.device_id ?? 0),
    install_id: toInteger(appInfo.iid ?? 0),
    app_version: Number(toInteger(version)),
    session_id: (appInfo.sid ?? null) as string | null,
  };
}
