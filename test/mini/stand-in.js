/**
 * A worker that stands in for a mini-game host. It has no DOM to begin with; of what else a browser has it takes everything
 * away, and offers the host's calls instead. Then it runs game.js, and answers what the test asks of the probe.
 */
const browser = Object.fromEntries(
  'fetch importScripts postMessage setTimeout clearTimeout createImageBitmap fonts FontFace OffscreenCanvas XMLHttpRequest FileReaderSync Blob TextDecoder AbortController'
    .split(' ')
    .map((name) => [name, /^[a-z]/.test(name) ? (self[name].bind?.(self) ?? self[name]) : self[name]]),
);
const LANGUAGE =
  /^(globalThis|undefined|NaN|Infinity|Object|Function|Array|String|Number|Boolean|Symbol|BigInt|Math|Date|RegExp|JSON|Promise|Proxy|Reflect|Map|Set|Weak\w+|(Range|Type|Syntax|Reference|Aggregate)?Error|ArrayBuffer|DataView|(Ui|I)nt\d+(Clamped)?Array|Float\d+Array|is(NaN|Finite)|parse(Int|Float)|(en|de)codeURI(Component)?|console|setInterval|clearInterval)$/;

/** A sound file of more bytes is music. */
const MUSIC = 100_000;
/** More downloads at once are refused. */
const DOWNLOADS = 10;

/** What the test wants to know. */
const seen = { calls: [], faults: [], logged: [], musicPlayed: 0, systemLetters: '' };
const later = (fn) => void browser.setTimeout(fn);
const listeners = {};
const emit = (name, reply) => {
  for (const fn of [...(listeners[name] ?? [])]) fn(reply);
};
const events = (...names) =>
  Object.fromEntries(
    names.flatMap((name) => [
      [`on${name}`, (fn) => void (listeners[name] ??= new Set()).add(fn)],
      [`off${name}`, (fn) => void listeners[name]?.delete(fn)],
    ]),
  );

const downloads = new Map();
let underWay = 0;
/** The bytes of a download, or of a file of the package. */
function read(path) {
  if (downloads.has(path)) return downloads.get(path);
  const request = new browser.XMLHttpRequest();
  request.open('GET', `/package/${path}`, false);
  request.responseType = 'arraybuffer';
  request.send();
  if (request.status !== 200) throw new Error(`no file ${path}`);
  return request.response;
}
const decode = async (path) => browser.createImageBitmap(new browser.Blob([read(path)]));

/** The family that a TrueType file names. */
function familyIn(bytes) {
  const font = new DataView(bytes);
  if (font.getUint32(0) !== 0x10000) return null;
  let entry = 12;
  while (font.getUint32(entry) !== 0x6e616d65) entry += 16; // "name"
  const table = font.getUint32(entry + 8);
  let record = table + 6;
  while (font.getUint16(record + 6) !== 1) record += 12;
  const start = table + font.getUint16(table + 4) + font.getUint16(record + 10);
  return new browser.TextDecoder('utf-16be').decode(bytes.slice(start, start + font.getUint16(record + 8)));
}

/** Only sheets of pictures need canvases of more pixels. On an old phone the first of each size is not to be had. */
const LARGE = 200_000;
const refused = new Set();

const families = new Set();
const decoding = [];
let screenCanvas;
let players = 0;
let video;

function hostFor({ name, system, menu, webGL, storage }) {
  const { getContext } = browser.OffscreenCanvas.prototype;
  const canvas = () =>
    Object.assign(new browser.OffscreenCanvas(1, 1), {
      addEventListener: undefined,
      getContext(kind, options) {
        if (kind === 'webgl2' && webGL < 2) return null;
        const pixels = this.width * this.height;
        if (kind === '2d' && webGL < 2 && pixels > LARGE && !refused.has(pixels)) {
          refused.add(pixels);
          return null;
        }
        const context = getContext.call(this, kind, options);
        if (kind === '2d') {
          context.fillText = function (text, x, y) {
            if (!families.has(this.font.replace(/.*px /, ''))) seen.systemLetters += text;
            Object.getPrototypeOf(this).fillText.call(this, text, x, y);
          };
        }
        return context;
      },
    });
  const told = (call, reply) => (options) => {
    seen.calls.push(call);
    later(() => options?.success?.(reply));
  };
  const both = {
    ...events(
      'Show',
      'Hide',
      'TouchStart',
      'TouchMove',
      'TouchEnd',
      'TouchCancel',
      'KeyboardInput',
      'KeyboardComplete',
      'WindowResize',
    ),
    getSystemInfoSync: () => system,
    getLaunchOptionsSync: () => ({ query: {} }),
    login: told('login', { code: 'a&b' }),
    showModal: ({ title }) => seen.faults.push(title),
    showKeyboard: told('showKeyboard'),
    hideKeyboard: told('hideKeyboard'),

    createCanvas() {
      const made = canvas();
      screenCanvas ??= made;
      return made;
    },
    createImage: () =>
      Object.defineProperty(new browser.OffscreenCanvas(1, 1), 'src', {
        set(path) {
          const show = (image) => {
            [this.width, this.height] = [image.width, image.height];
            this.getContext('2d').drawImage(image, 0, 0);
            this.onload();
          };
          decoding.push(decode(path).then(show, () => this.onerror()));
        },
      }),
    loadFont(path) {
      const bytes = read(path);
      const family = familyIn(bytes);
      if (!family) return null;
      const face = new browser.FontFace(family, bytes);
      if (families.has(family) || face.status === 'error') seen.faults.push(`the font ${family} of ${path}`);
      families.add(family);
      browser.fonts.add(face);
      return family;
    },
    /** Every sound but music is over at once. */
    createInnerAudioContext() {
      players++;
      let ended;
      let failed;
      return {
        currentTime: 0,
        play() {
          try {
            if (read(this.src).byteLength > MUSIC) seen.musicPlayed++;
            else later(() => ended?.());
          } catch (error) {
            later(() => failed(error));
          }
        },
        pause() {},
        seek() {},
        destroy() {
          players--;
          ended = null;
        },
        onEnded: (fn) => (ended = fn),
        onError: (fn) => (failed = fn),
      };
    },

    getFileSystemManager: () => ({
      readFile: ({ filePath, success }) =>
        later(() => success({ data: new browser.TextDecoder().decode(read(filePath)) })),
    }),
    downloadFile({ url, success, fail }) {
      if (underWay === DOWNLOADS) {
        later(() => fail({ errMsg: 'downloadFile:fail exceed max task count' }));
        return { onProgressUpdate() {}, abort() {} };
      }
      underWay++;
      const request = new browser.AbortController();
      const tempFilePath = `${name}file://tmp/${url.split('/').at(-1)}`;
      browser
        .fetch(url, { signal: request.signal })
        .then(async (answer) => {
          downloads.set(tempFilePath, await answer.arrayBuffer());
          return () => success({ statusCode: answer.status, tempFilePath });
        })
        .catch((error) => () => fail({ errMsg: error.message }))
        .then((answer) => {
          underWay--;
          answer();
        });
      return { onProgressUpdate() {}, abort: () => request.abort() };
    },
    async request({ url, success }) {
      const answer = await browser.fetch(url);
      success({ statusCode: answer.status, data: await answer.text() });
    },

    getStorageSync: (key) => storage[key] ?? '',
    setStorageSync: (key, value) => (storage[key] = value),
    removeStorageSync: (key) => delete storage[key],

    createRewardedVideoAd: ({ adUnitId }) => ({
      load: async () => {},
      show: async () => void seen.calls.push(`video ${adUnitId}`),
      destroy: async () => {},
      onLoad() {},
      onError() {},
      onClose: (fn) => (video = fn),
    }),
  };
  if (name === 'wx') return { ...both, ...events('AudioInterruptionEnd'), getMenuButtonBoundingClientRect: () => menu };
  return {
    ...both,
    getMenuButtonLayout: () => menu,
    authorize: told('authorize'),
    reportAnalytics: (event) => seen.calls.push(event),
    setImRankData: told('rank'),
    getUpdateManager: () => ({ onUpdateReady() {}, onUpdateFailed() {} }),
    getGameRecorderManager: () => ({ start: told('record'), stop() {}, onStart() {}, onStop() {} }),
  };
}

/** Frames, the clock and the long timers go by hand: a busy machine changes nothing. */
const frames = [];
let now = Date.now();
const long = new Set();
const timing = {
  requestAnimationFrame: (fn) => frames.push(fn),
  cancelAnimationFrame() {},
  setTimeout(fn, milliseconds, ...values) {
    if (!(milliseconds >= 3000)) return browser.setTimeout(fn, milliseconds, ...values);
    const timer = { fn: () => fn(...values) };
    long.add(timer);
    return timer;
  },
  clearTimeout: (timer) => long.delete(timer) || browser.clearTimeout(timer),
};

/** The other side of the host, for the probe. */
const outside = ({ name, storage, system }) => ({
  emit,
  turn(screenWidth) {
    system.screenWidth = screenWidth;
    emit('WindowResize');
  },
  /** Each host says in its own words where a finger is. */
  touch(event, identifier, x, y) {
    const point = name === 'tt' ? { screenX: x, screenY: y } : { clientX: x, clientY: y, pageX: x, pageY: y };
    emit(event, { changedTouches: [{ identifier, ...point }] });
  },
  breathe: () => new Promise(later),
  refresh() {
    now += 17;
    for (const fn of frames.splice(0)) fn(now);
  },
  loseAllPatience() {
    for (const { fn } of [...long]) fn();
  },
  /** As a host does that is short of room. */
  deleteDownloads: () => downloads.clear(),
  endVideo: (isEnded) => video({ isEnded, count: 1 }),
  report: () => ({ ...seen, players, storage }),
  picturesCome: () => Promise.all(decoding.splice(0)).then(() => new Promise(later)),
  photo: async () => new browser.FileReaderSync().readAsDataURL(await screenCanvas.convertToBlob()),
});

function start(phone) {
  const all = globalThis;
  all.addEventListener('error', ({ error }) => seen.faults.push(String(error?.stack)));
  all.addEventListener('unhandledrejection', ({ reason }) => seen.faults.push(String(reason?.stack ?? reason)));
  all.addEventListener('securitypolicyviolation', ({ blockedURI }) => seen.faults.push(`forbidden: ${blockedURI}`));
  console.error = (...words) => seen.logged.push(words.join(' '));
  Date.now = () => now;
  for (let holder = all; holder !== Object.prototype; holder = Object.getPrototypeOf(holder)) {
    for (const name of Object.getOwnPropertyNames(holder)) if (!LANGUAGE.test(name)) delete holder[name];
  }
  const host = hostFor(phone);
  if (phone.hangs) host[phone.hangs] = () => ({ readFile() {} });
  Object.assign(all, timing, { [phone.name]: host, standIn: outside(phone), addresses: phone.addresses });
  browser.importScripts('/package/game.js');
}

addEventListener('message', async ({ data: [what, ...values] }) => {
  try {
    const answer = await (what === 'start' ? start : globalThis.probe[what])(...values);
    browser.postMessage({ answer });
  } catch (error) {
    browser.postMessage({ error: [error.stack, ...seen.faults, ...seen.logged].join('\n') });
  }
});
