/** How often a file is asked for, and the milliseconds before the second time. */
const TRIES = 3;
const PAUSE = 400;

/** Fetches a file. Phones lose their connection now and then, so it is asked for again before that counts as a failure. */
export async function load(url: string): Promise<Response> {
  for (let tries = 1; ; tries++) {
    const answer = await fetch(url).catch((error: Error) => error);
    if (answer instanceof Response && answer.ok) return answer;
    const gone = answer instanceof Response && answer.status === 404;
    if (gone || tries === TRIES) {
      throw new Error(`${url}: ${answer instanceof Response ? answer.status : answer.message}`);
    }
    await new Promise((done) => setTimeout(done, PAUSE * tries));
  }
}
