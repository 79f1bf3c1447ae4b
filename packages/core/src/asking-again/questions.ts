import { AppState } from 'react-native';
import { isOnline, onNetworkAvailable } from '../connectivity/is-online';
import { once } from '../once';
import { withTimeout } from '../timing/with-timeout';

const FIRST_PAUSE = 5000;
const LONGEST_PAUSE = 5 * 60_000;
/** The host can forget a request: nobody waits longer for its end. */
const LONGEST_REQUEST = 60_000;

/** Drawn once, so that what has failed together is asked together, but not by all phones at the same moment. */
const spread = 0.8 + 0.4 * Math.random();

interface Question {
  /** The views in front that miss the answer. Any of them can ask for all. */
  askers: Set<() => unknown>;
  /** The next one; it doubles each time. */
  pause: number;
  isAsked: boolean;
  timer?: ReturnType<typeof setTimeout>;
  /** What is left of the pause then is too short to wait for by itself. */
  nearlyDueAt: number;
}

const questions = new Map<unknown, Question>();

// Timers stand still in the background, and ring together when the app comes back, which asks for everything itself.
let isAppAway = false;

const followReturns = once(() => {
  isAppAway = AppState.currentState === 'background';
  AppState.addEventListener('change', state => {
    const isBack = isAppAway && state === 'active';
    if (state === 'background') isAppAway = true;
    if (!isBack) return;
    isAppAway = false;
    askAllAnew();
  });
  onNetworkAvailable(() => {
    if (!isAppAway) askAllAnew();
  });
});

function wait(question: Question) {
  const pause = question.pause * spread;
  question.pause = Math.min(2 * question.pause, LONGEST_PAUSE);
  question.nearlyDueAt = Date.now() + 0.75 * pause;
  question.timer = setTimeout(() => {
    if (isAppAway) return;
    question.nearlyDueAt = 0;
    for (const [name, other] of questions) {
      if (other.isAsked || other.nearlyDueAt > Date.now()) continue;
      if (other.askers.size > 0) askSoon(other);
      else questions.delete(name);
    }
  }, pause);
}

async function ask(question: Question) {
  const [askAny] = question.askers;
  try {
    await withTimeout(Promise.resolve(askAny?.()), LONGEST_REQUEST, () => undefined);
  } catch {
    // Whoever shows the answer knows that it failed.
  }
}

const next = new Set<Question>();

/** Together with whatever else is asked in this moment; not at all while there is no network. */
function askSoon(question: Question) {
  if (question.isAsked) return;
  question.isAsked = true;
  clearTimeout(question.timer);
  next.add(question);
  if (next.size > 1) return;
  void isOnline().then(isConnected => {
    const round = [...next];
    next.clear();
    for (const asked of round) {
      void (isConnected ? ask(asked) : Promise.resolve()).then(() => {
        asked.isAsked = false;
        wait(asked);
      });
    }
  });
}

function askAnew(question: Question) {
  question.pause = FIRST_PAUSE;
  askSoon(question);
}

function askAllAnew() {
  for (const question of questions.values()) askAnew(question);
}

/**
 * Has an answer asked for until the returned function is called: at once, or after the pause that the question has come
 * to. One that is left while it is asked keeps its pause for a while, for views that miss nothing as long as they load.
 */
export function awaitAnswer(name: unknown, askIt: () => unknown, isAtOnce: boolean): () => void {
  followReturns();
  let question = questions.get(name);
  if (!question) {
    question = { askers: new Set(), pause: FIRST_PAUSE, isAsked: false, nearlyDueAt: 0 };
    questions.set(name, question);
    if (!isAtOnce) wait(question);
  }
  const { askers } = question;
  askers.add(askIt);
  if (isAtOnce) askAnew(question);
  return () => {
    askers.delete(askIt);
    if (askers.size > 0 || question.isAsked) return;
    clearTimeout(question.timer);
    questions.delete(name);
  };
}
