/**
 * Says what the game can't say itself: that it doesn't start, or that only a new start helps. The build puts this into
 * index.html, before the game, and translates it for browsers that are too old to play.
 */

/** What has happened, what to do about it, and the way on without a new start. */
const NOTICES = {
  slow: ['网有点慢', '还在加载，再等等或者重来一次', '再等等'],
  offline: ['网络开小差了', '检查一下网络，再试一次'],
  broken: ['游戏没能启动', '重新加载试试，不行就换个浏览器'],
  browser: ['这个浏览器画不出游戏', '重新加载试试，不行就换一个'],
  outdated: ['游戏好像更新了', '重新加载就能接着玩，存档都还在', '先不了'],
  stuck: ['出了点问题', '重新加载试试，存档都还在', '先不了'],
  blind: ['画面走丢了', '重新加载就回来，存档都还在'],
};
type Notice = keyof typeof NOTICES;

/** Milliseconds for which anybody waits. */
const PATIENCE = 15_000;
/** What the page is known by, in every version. */
const { title } = document;
/** Scripts that have come since the last one that was of use: if code is bad, it is in one of these. */
const scripts = new Set<string>();
/** What has failed and was not told yet: a file is gone from the server, or code is of no use. */
let trouble: 'gone' | 'stuck' | undefined;
let gameHasRun = false;
let hasBadCode = false;
let staysInOldVersion = false;

const page = {
  /** The build fills these in: does the game go by the settings of its deployment, and how are its files called? */
  isDeployed: false,
  entry: '',
  indexes: {} as Record<string, string>,

  /** Shows a notice, until the next or `hide`. */
  show(kind: Notice): void {
    const [heading = '', advice = '', wayOn = ''] = NOTICES[kind];
    const [again, later] = [part('again') as HTMLButtonElement, part('later')];
    const isPlaying = !document.body.classList.contains('waiting');
    page.hide();
    part('notice').hidden = false;
    part('trouble').textContent = heading;
    part('advice').textContent = advice;
    again.textContent = '重新加载';
    again.disabled = false;
    again.onclick = async () => {
      again.textContent = '等一下就好';
      again.disabled = later.hidden = true;
      if (kind === 'broken' || kind === 'stuck') await inTime(Promise.all([...scripts].map(fetchAnew)));
      location.reload();
      due = setTimeout(() => page.show(kind), PATIENCE); // the server does not answer: he may press again
    };
    later.textContent = wayOn;
    later.hidden = !wayOn || (kind === 'outdated' && !isPlaying);
    later.onclick = () => {
      staysInOldVersion ||= kind === 'outdated';
      page.hide();
    };
  },
  hide(): void {
    clearTimeout(due);
    part('notice').hidden = true;
  },

  /** Code has come and is of use. The game's first script says so, too. */
  codeWorks(): void {
    gameHasRun = true;
    requests?.takeRecords();
    if (!hasBadCode) scripts.clear(); // else it stays: browsers may not ask for it again
    if (trouble === 'stuck') trouble = undefined; // what did not come was not needed
  },
  /** Code has not come or is of no use: browsers do not tell which. */
  async codeFails(): Promise<void> {
    if (!(await causeOf('stuck'))) return; // the net is to blame, though it may be back when somebody asks
    trouble = 'stuck';
    hasBadCode = true;
  },
  fileIsGone(): void {
    trouble ??= 'gone';
  },
  /** Offers a new start if only that can mend what has failed and is still wanted. False if the net is to blame. */
  async offerNewStart(isWanted: () => boolean): Promise<boolean> {
    const failed = trouble;
    trouble = undefined;
    if (!failed) return false;
    const cause = await causeOf(failed);
    if (!isWanted()) return true;
    if (!cause || cause === 'gone' || (cause === 'outdated' && staysInOldVersion)) return false;
    page.show(cause);
    return true;
  },
};
export type Page = typeof page;
Object.assign(window, { stickerAlbum: page });

/** What will show unless the page says something else before. */
let due = setTimeout(() => page.entry && page.show('slow'), PATIENCE); // the dev server may take its time
// By now the game has run, if it has come and the browser understands it.
addEventListener('DOMContentLoaded', async () => {
  if (gameHasRun) return;
  const cause = (await causeOf('broken')) || 'offline';
  if (!gameHasRun) page.show(cause); // a proxy may have made its script one that comes when it likes
});

let requests: PerformanceObserver | undefined;
try {
  requests = new PerformanceObserver((list) => {
    for (const { name } of list.getEntries()) if (name.endsWith('.js')) scripts.add(name);
  });
  requests.observe({ type: 'resource', buffered: true });
} catch {} // an old browser does without

/** What was fetched while it was being copied to the server, the browser may keep for good. */
const fetchAnew = (script: string): Promise<unknown> =>
  fetch(script, { cache: 'reload' })
    .then((answer) => answer.text())
    .catch(() => {});

/** The failure itself or a new version; nothing if the server does not answer, when a new start would end the game. */
async function causeOf<T extends string>(failure: T): Promise<T | 'outdated' | undefined> {
  const request = window.AbortController && new AbortController();
  const ask = async (): Promise<string> => {
    const answer = await fetch(location.href, { cache: 'no-store', signal: request?.signal });
    return answer.ok ? answer.text() : '';
  };
  const text = await inTime(ask().catch(() => ''));
  request?.abort(); // what hangs would hold its connection for good
  if (!text?.includes(title)) return undefined; // a hotel's page, say
  const { entry, indexes } = page;
  const isSame = text.includes(entry) && Object.keys(indexes).every((bundle) => text.includes(`${indexes[bundle]}`));
  return isSame ? failure : 'outdated';
}

const inTime = <T>(coming: Promise<T>): Promise<T | undefined> =>
  Promise.race([coming, new Promise<undefined>((done) => setTimeout(done, PATIENCE))]);
const part = (id: string): HTMLElement => document.getElementById(id) as HTMLElement;
