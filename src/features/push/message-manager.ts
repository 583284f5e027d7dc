import { type MessageData, MessageDB } from '~/data/message-db';
import { type ServiceChange, serviceChanges } from '~/data/service-changes';
import { User } from '~/data/user';
import { Alog } from '~/host/alog';
import { BadgeManager, BadgeType } from '~/kit/badge-manager';
import { clock } from '~/toolkit/clock';
import { type JsonMap, type JsonValue, parseJsonMap } from '~/toolkit/json';
import { ChangeNotifier, ValueNotifier } from '~/toolkit/notifier';

/** The types of push messages, by the numbers of the push service. */
export enum MessageType {
  Unknown,
  TeamStudyRemind,
  MyTeamRedDot,
  TeamPopup,
  InviteSuccessPopup,
}

const { coins, friends, teams } = serviceChanges;

/** The data that each type of message changes, besides the coins and their tasks. */
const changesByType: Partial<Record<MessageType, ServiceChange>> = {
  [MessageType.MyTeamRedDot]: teams,
  [MessageType.TeamPopup]: teams,
  [MessageType.InviteSuccessPopup]: friends,
};

export interface RemindDialogData {
  avatarUrl: string;
  content: string;
  /** The names of the teammates who reminded the learner. */
  reminders: string[];
}

export interface InviteSuccessData {
  inviteNum: number;
  coinNum: number;
  button: string;
  /** The link that the button opens; empty when it opens none. */
  schema: string;
}

/** Keeps the push messages that the learner hasn't seen yet, and notifies of what each new one changes. */
export class MessageManager {
  static readonly instance = new MessageManager();

  /** Tells that the home page may have a pop-up to show. */
  readonly popupNotifier = new ChangeNotifier();
  /** Whether there is news from the learner's team. */
  readonly myTeamRedDot = new ValueNotifier(false);

  /** The newest first. */
  private _unread: MessageData[] = [];
  private _loading: Promise<void> | null = null;

  /** Gives the manager once the stored messages are loaded. */
  static async getInstance(): Promise<MessageManager> {
    const { instance } = MessageManager;
    instance._loading ??= instance._load();
    await instance._loading;
    return instance;
  }

  /** Loads the messages of a learner who has just signed in. */
  reload(): void {
    this.clear();
    this._loading = this._load();
  }

  clear(): void {
    BadgeManager.clearBadge(BadgeType.mine_invite);
    this._unread = [];
    this._loading = null;
    this.myTeamRedDot.value = false;
  }

  async onMessageArrive(message: MessageData): Promise<void> {
    await withDatabase((database) => database.insert(message)).catch((error) =>
      Alog.error('MessageManager', `Message ${message.messageId} is not stored: ${error}`),
    );
    if (message.userId !== User.instance.userId) return;
    this._unread = [message, ...this._unread.filter(({ messageId }) => messageId !== message.messageId)];
    if (message.messageType === MessageType.InviteSuccessPopup) BadgeManager.showBadge(BadgeType.mine_invite);
    coins.notifyListeners();
    changesByType[message.messageType as MessageType]?.notifyListeners();
    if (message.messageType === MessageType.MyTeamRedDot) this._updateRedDot();
    else this.popupNotifier.notifyListeners();
  }

  /** The text of the team pop-up that is due. */
  getGroupData(): string | null {
    return this._readPayloads(MessageType.TeamPopup, ({ content }) => readValue(content, ''))[0] ?? null;
  }

  /** The newest reminder, with the names from all unread ones, each once. */
  getRemindData(): RemindDialogData | null {
    const reminders = this._readPayloads(MessageType.TeamStudyRemind, (payload) => ({
      avatarUrl: readValue(payload.avatar_url, ''),
      content: readValue(payload.content, ''),
      reminders: readTexts(payload.reminders),
    }));
    const names = new Set(reminders.flatMap((reminder) => reminder.reminders));
    return reminders[0] ? { ...reminders[0], reminders: [...names] } : null;
  }

  getInviteSuccessData(): InviteSuccessData[] {
    return this._readPayloads(MessageType.InviteSuccessPopup, (payload) => ({
      inviteNum: readValue(payload.invite_num, 0),
      coinNum: readValue(payload.coin_num, 0),
      button: readValue(payload.button, ''),
      schema: readValue(payload.schema, ''),
    }));
  }

  readGroupMessage(): Promise<void> {
    return this._markTypeRead(MessageType.TeamPopup);
  }

  readRemindMessage(): Promise<void> {
    return this._markRead(this._messagesOfType(MessageType.TeamStudyRemind));
  }

  readInviteSuccessMessage(): Promise<void> {
    return this._markRead(this._messagesOfType(MessageType.InviteSuccessPopup));
  }

  async dismissRedDot(): Promise<void> {
    this.myTeamRedDot.value = false;
    await this._markTypeRead(MessageType.MyTeamRedDot);
  }

  private async _load(): Promise<void> {
    await User.instance.initialize();
    const { userId } = User.instance;
    if (userId === null) return;
    const stored = await withDatabase((database) => database.queryUnreadMessages(userId));
    const knownIds = new Set(this._unread.map((message) => message.messageId));
    this._unread.push(...stored.filter((message) => !knownIds.has(message.messageId)));
    if (this.getInviteSuccessData().length) BadgeManager.showBadge(BadgeType.mine_invite);
    this._updateRedDot();
    this.popupNotifier.notifyListeners();
  }

  private _updateRedDot(): void {
    const [isShown] = this._readPayloads(MessageType.MyTeamRedDot, ({ show_red_dot: isShown = null }) =>
      isShown === null ? null : readValue(isShown, false),
    ).filter((isShown) => isShown !== null);
    if (isShown) this.myTeamRedDot.value = true;
    else if (isShown === false) void this.dismissRedDot();
  }

  /**
   * The learner's unread messages of a type, without expired ones. Leaves out those of another learner, which `_unread`
   * also holds if they were loaded late.
   */
  private _messagesOfType(type: MessageType): MessageData[] {
    const { userId } = User.instance;
    const now = clock.now();
    return this._unread
      .filter((message) => message.messageType === type && message.userId === userId)
      .filter(({ expireTime }) => expireTime === null || expireTime > now);
  }

  /** Reads the payloads of one type. A message whose payload can't be read is marked as read. */
  private _readPayloads<T>(type: MessageType, read: (payload: JsonMap) => T): T[] {
    return this._messagesOfType(type).flatMap((message) => {
      try {
        return [read(parseJsonMap(message.payload))];
      } catch (error) {
        Alog.error('MessageManager', `Message ${message.messageId} is unreadable: ${error}`);
        void this._markRead([message]);
        return [];
      }
    });
  }

  private async _markRead(messages: MessageData[]): Promise<void> {
    this._unread = this._unread.filter((message) => !messages.includes(message));
    await withDatabase(async (database) => {
      for (const { messageId } of messages) await database.updateStatusById(messageId);
    });
  }

  /** Marks all messages of a type read, also expired ones, so that the table can drop them. */
  private async _markTypeRead(type: MessageType): Promise<void> {
    this._unread = this._unread.filter((message) => message.messageType !== type);
    const { userId } = User.instance;
    if (userId !== null) await withDatabase((database) => database.updateStatusByType(type, userId));
  }
}

/** Closes the file after each piece of work, since messages are rare. */
async function withDatabase<T>(work: (database: MessageDB) => Promise<T>): Promise<T> {
  const database = await MessageDB.getInstance();
  try {
    return await work(database);
  } finally {
    await database.close();
  }
}

/** The value, or `empty` if it is missing. Throws if it is of another type than `empty`. */
function readValue<T extends string | number | boolean>(value: JsonValue | undefined, empty: T): T;
function readValue(value: JsonValue | undefined, empty: JsonValue): JsonValue {
  if (value === undefined || value === null) return empty;
  if (typeof value !== typeof empty) throw new TypeError(`expected a ${typeof empty}, found a ${typeof value}`);
  return value;
}

function readTexts(value: JsonValue | undefined): string[] {
  if (value === undefined || value === null) return [];
  if (!Array.isArray(value)) throw new TypeError('expected a list');
  return value.map((text) => readValue(text, ''));
}
