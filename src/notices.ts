/**
 * Says what the game can't say itself: that it doesn't start, or that only a reload helps. The build puts this into
 * index.html, before the game, and translates it for browsers that are too old to play.
 */

/** What has happened, what to do about it, and the way on without a reload. */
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

let gameHasRun = false;
/** What has failed and was not told yet: a file is gone from the server, or code is of no use. */
let trouble: 'gone' | 'stuck' | undefined;
/** So many scripts had come when the first code was asked for that failed: any later one may be bad. */
let goodScripts = Infinity;
/** Brings a notice unless something happens before. */
let timer: ReturnType<typeof setTimeout>;

const page = {
  /** The build fills these in: does the game go by the settings of its deployment, and how are its files called? */
  isDeployed: false,
  entry: '',
  indexes: {} as Record<string, string>,
  /** Those that have come, in order. */
  scripts: [] as string[],

  /** Shows a notice, until the next or `hide`. */
  show(kind: Notice): void {
    const [heading = '', advice = '', wayOn = ''] = NOTICES[kind];
    const [again, later] = [part('again') as HTMLButtonElement, part('later')];
    clearTimeout(timer);
    part('notice').hidden = false;
    part('trouble').textContent = heading;
    part('advice').textContent = advice;
    again.textContent = '重新加载';
    again.disabled = false;
    again.onclick = async () => {
      again.textContent = '等一下就好';
      again.disabled = later.hidden = true;
      const doubtful = page.scripts.slice(gameHasRun ? goodScripts : 0);
      await withTimeout((signal) => Promise.all(doubtful.map((script) => fetchAnew(script, signal))));
      if (part('notice').hidden) return; // the game has come meanwhile
      stop(); // what hangs would keep the new page waiting
      location.reload();
      timer = setTimeout(() => page.show(kind), PATIENCE); // the server does not answer: he may press again
    };
    later.textContent = wayOn;
    later.hidden = !wayOn || (kind === 'outdated' && isStarting());
    later.onclick = page.hide;
  },
  /** Back to silence, but not for long while the game starts. Only the dev server may take its time. */
  hide(): void {
    clearTimeout(timer);
    part('notice').hidden = true;
    if (isStarting() && page.entry) timer = setTimeout(() => page.show('slow'), PATIENCE);
  },

  /** Code has come, and the browser understands it: the game can do without what failed before. */
  codeWorks(): void {
    gameHasRun = true;
    if (trouble === 'stuck') trouble = undefined;
  },
  /** Code has not come or is of no use: browsers do not tell which. So many scripts had come `before` it was asked for. */
  async codeFails(before: number): Promise<void> {
    goodScripts = Math.min(goodScripts, before);
    if (await causeOf('stuck')) trouble = 'stuck'; // or else the net is to blame, though it may be back when somebody asks
  },
  fileIsGone(): void {
    trouble ??= 'gone';
  },
  /** Offers to load the page again if only that can mend what has failed and is still wanted. False if the net is to blame. */
  async offerReload(isWanted: () => boolean): Promise<boolean> {
    const failed = trouble;
    trouble = undefined;
    if (!failed) return false;
    const cause = await causeOf(failed);
    if (!isWanted()) return true;
    if (!cause || cause === 'gone') return false;
    page.show(cause);
    return true;
  },
};
export type Page = typeof page;
Object.assign(window, { stickerAlbum: Object.assign(page, (window as { stickerAlbum?: object }).stickerAlbum) });

try {
  new PerformanceObserver((list) => {
    for (const { name } of list.getEntries())
      if (name.endsWith('.js') && !page.scripts.includes(name)) page.scripts.push(name);
  }).observe({ type: 'resource', buffered: true });
} catch {} // an old browser does without

/** What was fetched while it was being copied to the server, the browser may keep for good. */
const fetchAnew = (script: string, signal?: AbortSignal): Promise<unknown> =>
  fetch(script, { cache: 'reload', signal })
    .then((answer) => answer.text())
    .catch(() => {});

/** The failure itself or a new version; nothing if the server does not answer, when a reload would end the game. */
async function causeOf<T extends string>(failure: T): Promise<T | 'outdated' | undefined> {
  const text = await withTimeout(async (signal) => {
    const answer = await fetch(location.href, { cache: 'no-store', signal });
    return answer.ok ? answer.text() : '';
  });
  if (!text?.includes('stickerAlbum')) return undefined; // a hotel's page, say
  const { entry, indexes } = page;
  const isSame = text.includes(entry) && Object.keys(indexes).every((bundle) => text.includes(`${indexes[bundle]}`));
  return isSame ? failure : 'outdated';
}

/** What the work gives in time. Its requests go by the signal: one that hangs would hold its connection for good. */
async function withTimeout<T>(work: (signal?: AbortSignal) => Promise<T>): Promise<T | undefined> {
  const request = window.AbortController && new AbortController();
  const result = await Promise.race([
    work(request?.signal).catch(() => undefined),
    new Promise<undefined>((done) => setTimeout(done, PATIENCE)),
  ]);
  request?.abort();
  return result;
}
const isStarting = (): boolean => document.body.classList.contains('waiting');
const part = (id: string): HTMLElement => document.getElementById(id) as HTMLElement;

// A trackpad's pinch would leave the page enlarged for good. One that is so already can be made small again.
for (const type of ['wheel', 'gesturestart'])
  addEventListener(
    type,
    (e) => {
      if (e instanceof WheelEvent && !e.ctrlKey) return;
      if ((window.visualViewport?.scale ?? 1) > 1)
        e.stopPropagation(); // the game would keep it from the page
      else e.preventDefault();
    },
    { capture: true, passive: false },
  );

// A phone goes back at a key, or at a swipe from its edge, and the level would be lost: only the second time in a row leaves the
// page. Browsers pass over a place in their history that no touch has made. In a frame, it would be one more step back for the
// page around it, even when the game has gone.
addEventListener(
  'pointerup',
  ({ button }) => {
    if (!button && !history.state && parent === window) history.pushState('playing', ''); // a mouse has a button that goes back
  },
  { capture: true },
);
let fading: ReturnType<typeof setTimeout>;
addEventListener('popstate', () => {
  part('leaving').hidden = Boolean(history.state);
  clearTimeout(fading);
  fading = setTimeout(() => (part('leaving').hidden = true), 2000);
});
// Where a browser has let go of a tab and opens it anew, the place before is another page. The game begins there: from here,
// going back would only begin it again. Safari takes it for the same page, and after this step it would load no further.
const [visit] = (performance.getEntriesByType?.('navigation') ?? []) as PerformanceNavigationTiming[];
if (visit?.type === 'back_forward' && history.state === 'playing' && !/^Apple/.test(navigator.vendor)) {
  addEventListener('popstate', () => (part('leaving').hidden = true), { once: true }); // this step is not the player's
  history.back(); // at once: something foreign can keep the page loading until he is in a level
}

// By now the game has run, if it has come and the browser understands it.
addEventListener('load', async () => {
  if (gameHasRun) return;
  const cause = (await causeOf('broken')) || 'offline';
  if (!gameHasRun) page.show(cause);
});
page.hide();
