/** A call that the host refuses changes nothing on the screen, and is not worth a crash report. */
export function whenAnswered<Answer>(call: Promise<Answer>, take: (answer: Answer) => void) {
  call.then(take, () => {});
}
