// A phone calls `onLayout` when a view has moved; the browser's views only hear of a new size.
// What pushes a view aside mostly resizes its parent too, so that is watched as well.
const SizeObserver = ResizeObserver;
const placeOf = ({ offsetLeft, offsetTop }: HTMLElement) => `${offsetLeft} ${offsetTop}`;

window.ResizeObserver = class extends SizeObserver {
  readonly #parents = new Map<Element, ResizeObserver>();

  observe(view: HTMLElement) {
    this.unobserve(view);
    super.observe(view);
    if (!view.parentElement) return;
    let place: string | undefined;
    const parent = new SizeObserver(() => {
      const former = place;
      place = placeOf(view);
      if (former === undefined || former === place) return;
      // Whatever is newly observed is reported once.
      super.unobserve(view);
      super.observe(view);
    });
    parent.observe(view.parentElement);
    this.#parents.set(view, parent);
  }

  unobserve(view: Element) {
    super.unobserve(view);
    this.#parents.get(view)?.disconnect();
    this.#parents.delete(view);
  }

  disconnect() {
    for (const view of this.#parents.keys()) this.unobserve(view);
    super.disconnect();
  }
};

export {};
