const DAY_MILLIS = 86_400_000;

function describeAge(date: Date, now: Date) {
  const years = now.getFullYear() - date.getFullYear();
  const months = years * 12 + now.getMonth() - date.getMonth();
  const days = Math.floor((now.getTime() - date.getTime()) / DAY_MILLIS);
  if (Number.isNaN(days) || days < 0) return undefined;
  if (months >= 12) return years === 1 ? 'einem Jahr' : `${years} Jahren`;
  if (days < 31) return days <= 1 ? 'einem Tag' : `${days} Tagen`;
  return months <= 1 ? 'einem Monat' : `${months} Monaten`;
}

/** "• vor 3 Tagen ", to stand between the name and the link; empty for a date that is none or lies ahead. */
export function getReviewAgeDisplay(date: Date) {
  const age = describeAge(date, new Date());
  return age ? `• vor ${age} ` : '';
}
