const channel = new MessageChannel();
let breathed = (): void => {};
channel.port2.onmessage = () => breathed();

/** Lets the page do something else for a moment; its timers would wait for milliseconds each time. */
export const breathe = (): Promise<void> =>
  new Promise((done) => {
    breathed = done;
    channel.port1.postMessage(null);
  });
