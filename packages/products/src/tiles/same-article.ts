/** For tiles that are drawn again for another article only: whatever else a screen hands over counts from the first drawing on. */
export const isSameArticle = (before: { wob: number }, now: { wob: number }) => before.wob === now.wob;
