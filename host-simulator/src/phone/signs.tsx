// The signs of the host app's own bars, on the app's 24 grid.
const signs: Record<string, { stroke?: string; fill?: string; box?: string; more?: string[] }> = {
  mark: {
    box: '0 0 50.2 34',
    fill: 'M12 1a12 12 0 1 0 0 24 12 12 0 0 0 0-24Zm0 5.7a6.3 6.3 0 1 1 0 12.6 6.3 6.3 0 0 1 0-12.6Z',
    more: ['M18.3 1H24v29.5L18.3 34ZM26.6 1h6.2l5.6 15.9L44 1h6.2L41.3 25h-5.8Z'],
  },
  user: { stroke: 'M4 20.5c0-3.6 3.4-6 8-6s8 2.4 8 6Z', fill: 'M12 3.2a4.3 4.3 0 1 1 0 8.6 4.3 4.3 0 0 1 0-8.6Z' },
  back: { stroke: 'M14.5 5 8 12l6.5 7' },
  StartScreen: { stroke: 'M4 10.8 12 4l8 6.8V20H4Z', fill: 'M10 14h4v6h-4Z' },
  CategoriesScreen: {
    stroke: 'M6.5 4h3v3.5l2.5 2.5v10.5H4V10l2.5-2.5ZM14 12.5h7v8h-7ZM13.5 9.5h8v3h-8Z',
    fill: 'M4 12.5h8v4.5H4Z',
  },
  CouponCenterScreen: {
    stroke: 'M3 6.5h18v3.3a2.2 2.2 0 0 0 0 4.4v3.3H3v-3.3a2.2 2.2 0 0 0 0-4.4Z',
    fill: 'M8.5 10h7v4h-7Z',
  },
  ShoppingList: {
    stroke: 'M12 20.5C3 14.5 2.5 11 2.5 9a4.8 4.8 0 0 1 9.5-1.5A4.8 4.8 0 0 1 21.5 9c0 2-.5 5.5-9.5 11.5Z',
  },
  CartScreen: {
    stroke: 'M2.5 4H5l2.5 11.5h11L21 7H5.7',
    fill: 'M9 18a1.6 1.6 0 1 1 0 3.2A1.6 1.6 0 0 1 9 18Zm8 0a1.6 1.6 0 1 1 0 3.2 1.6 1.6 0 0 1 0-3.2Z',
  },
  online: {
    box: '0 0 46 14',
    fill: 'M0 10h3v4H0ZM5 7h3v7H5ZM10 4h3v10h-3ZM15 0h3v14h-3ZM25 2h14v10H25Z',
    stroke: 'M23 .8h18v12.4H23ZM43.5 5v4',
  },
  offline: {
    box: '0 0 46 14',
    fill: 'M0 10h3v4H0ZM25 2h14v10H25Z',
    stroke: 'M23 .8h18v12.4H23ZM43.5 5v4M6 3l9 9M15 3l-9 9',
  },
};

/**
 * Draws the outline first and the filled shapes over it, both in currentColor, so the text colour
 * around the sign decides its own. With a label the sign is an image of that name to assistive
 * technology; without one it is hidden from it. The evenodd rule turns a shape inside another into
 * a hole, as with the circle of radius 6.3 inside the one of radius 12 in mark.
 */
export function Sign({ name, label }: { name: string; label?: string }) {
  // An unknown name gives an empty drawing instead of an error. Signs without a box use the 24
  // grid, while online and offline bring one of 46 by 14. The filled paths serve as their own
  // keys, so they must differ within a sign.
  const { stroke, fill, more = [], box = '0 0 24 24' } = signs[name] ?? {};
  return (
    <svg
      viewBox={box}
      role={label ? 'img' : undefined}
      aria-label={label}
      aria-hidden={label ? undefined : true}
      className={`sign ${name}`}
    >
      {stroke && (
        <path
          d={stroke}
          fill="none"
          stroke="currentColor"
          strokeWidth={1.75}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
      {[fill, ...more].map(path => path && <path key={path} d={path} fill="currentColor" fillRule="evenodd" />)}
    </svg>
  );
}
