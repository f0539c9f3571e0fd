import { game } from '#engine';
import { showTip } from '#script/control/view/Tip.ts';
import { BaseData } from '#script/data/BaseData.ts';
import { settings } from '#script/data/settings.ts';
import { askPlatform } from '../askPlatform.ts';
import { byteDance, logged } from '../host.ts';

// ---- Subscription messages: the host asks the player, the platform server remembers.

/** The list of the player's subscriptions to a message; false when there is none. No answer when the server is silent. */
export async function onQueryGameSubcribe(
  openId: string,
  tplId: string,
  done: (list: unknown[] | false) => void,
): Promise<void> {
  const path = '/SubscribeNotification/QuerySubscribe';
  console.log(path, tplId); // the whole address would tell who the player is
  const reply = await askPlatform(path, { openId, tplId });
  if (!Array.isArray(reply?.data)) return;
  const list = reply.data.length > 0 && reply.data;
  console.log(list ? '已查询到有订阅内容' : '未订阅该模板');
  done(list);
}

/** Has the player subscribed to all messages? */
export function isDingYue(done: (subscribed: boolean) => void, index = 0): void {
  const id = settings.ttTemplates[index];
  if (!id) return;
  void onQueryGameSubcribe(BaseData.instance.openId, id, (list) => {
    console.log('订阅状态', Boolean(list), index + 1);
    if (list && index + 1 < settings.ttTemplates.length) isDingYue(done, index + 1);
    else done(Boolean(list));
  });
}

/** What the first message is filled in with. */
const SAMPLE = JSON.stringify(
  Object.fromEntries(['体力值', '温馨提示', '变更提示', '活动名称', '当前体力'].map((name) => [name, '测试内容'])),
);

/** Lets the host ask for all subscriptions at once. `done` runs after each that the player accepts. */
export function dingyue(done: (subscribed: boolean) => void): void {
  const ids = settings.ttTemplates;
  if (!ids.length) return;
  const expiration = game.now().getTime() + 30_000;
  byteDance()?.requestSubscribeMessage({
    tmplIds: ids,
    success(answers) {
      console.log('订阅状态', answers);
      for (const [i, tplId] of ids.entries()) {
        if (answers[tplId] !== 'accept') continue;
        const extra = i === 0 && { expiration, extraData: SAMPLE };
        const path = '/SubscribeNotification/Subscriber';
        console.log(path, tplId);
        void askPlatform(path, {
          openId: BaseData.instance.openId,
          tplId,
          ...extra,
        }).then((reply) => {
          console.log('SubscribeNotification', tplId, reply);
          isDingYue(done);
        });
      }
    },
    fail: (error) => console.log('订阅状态', error),
  });
}

// ---- Desktop shortcut and favourites

/** Is there a shortcut on the desktop? Only the host knows. */
export function checkShortcut(done: (exists: boolean) => void): void {
  byteDance()?.checkShortcut({
    success({ status }) {
      console.log('检查快捷方式', status.exist);
      done(status.exist);
    },
    fail(error) {
      console.log('检查快捷方式失败', error.errMsg);
      done(false);
    },
  });
}

export function addToZM(): void {
  byteDance()?.addShortcut({
    success() {
      console.log('添加成功');
      showTip('添加桌面成功');
    },
    fail(error) {
      console.log('添加失败', error);
      showTip('添加桌面失败');
    },
  });
}

let listening = false;

/** Shows how to make the game a favourite. */
export function showFavoriteGuide(): void {
  const host = byteDance();
  host?.showFavoriteGuide({
    type: 'customize',
    success({ isFavorited }) {
      console.log('isFavorited', isFavorited);
      if (isFavorited) showTip('已收藏');
    },
    fail(error) {
      console.log('自定义弹窗展示失败', error);
      showTip('收藏失败');
    },
  });
  if (!host || listening) return;
  listening = true;
  host.onFavoriteStateChange((isFavorited) => {
    const change = isFavorited ? '收藏成功' : '收藏失败';
    console.log(change);
    showTip(change);
  });
}

// ---- Friends

const RANKS = logged('getImRankData success res: ', 'getImRankData fail res: ');

/** Shows the friends' levels of this week. */
export function getImRankList(): void {
  const what = { relationType: 'default', dataType: 0, rankType: 'week', suffix: '关', rankTitle: '每周排行榜' };
  byteDance()?.getImRankList?.({ ...what, ...RANKS });
}
/** Tells the ranks how many levels the player has won this week. */
export function setImRankData(value: number): void {
  byteDance()?.setImRankData?.({
    dataType: 0,
    value: String(value),
    priority: 0,
    extra: 'extra',
    ...RANKS,
  });
}

export function joinGroup(): void {
  byteDance()?.joinGroup({
    groupid: '998877',
    sessionFrom: 'sessionFrom',
    extraInfo: 'extraInfo',
    ...logged('joinGroup success', 'joinGroup fail'),
  });
}
export function checkGroupInfo(): void {
  byteDance()?.checkGroupInfo({ openid: 'openid', ...logged('checkGroupInfo success', 'checkGroupInfo fail') });
}
