/*
 * Keeps the tree of views that React Native's renderer hands over, and lets a test look at it and
 * act on it. The renderer builds nodes through `manager` and delivers a finished tree with
 * `completeRoot`; a layout pass follows shortly and tells the app of sizes, insets and pictures.
 * Events travel back through `fire` to the handler that the renderer registered. Steps such as
 * `press` and `type` poll the current tree until their target is there, then fire at it.
 */
import { patience } from '../browser/windows';
import type { Phone } from './phone';

/**
 * Clones keep `tag` and `handle`, so the tag tells that two objects are the same view at different
 * times. The handle goes back to the renderer with each event.
 */
export type View = {
  tag: number;
  name: string;
  props: Record<string, unknown> & { testID?: string };
  handle: unknown;
  children: View[];
};
type Handler = (handle: unknown, event: string, body: unknown) => void;
type Measured = (...sizes: number[]) => void;

/**
 * Matches whole names only, so a raw text inside a paragraph isn't listed as a text of its own;
 * `textOf` joins it into the paragraph's words.
 */
const isText = ({ name }: View) => /^RCT(Text|Paragraph)$/.test(name);
const isField = ({ name }: View) => /TextInput/.test(name);
const textOf = (view: View): string =>
  view.name === 'RCTRawText' ? String(view.props.text) : view.children.map(textOf).join('');
/** Of a stack of screens only the last one is to be seen. */
const seenIn = ({ name, children }: View) =>
  name === 'RNSScreenStack' ? children.slice(-1) : children;
/**
 * Parents come before their children. `inside` chooses which children to enter: with `seenIn`, the
 * covered screens of a stack are left out with all they hold.
 */
const flat = (views: View[], inside = (view: View) => view.children): View[] =>
  views.flatMap((view) => [view, ...flat(inside(view), inside)]);

/** The views as React Native's renderer builds them, and a member's hands and eyes. Nothing is laid out. */
export class Screen {
  #views: View[] = [];
  #tell: Handler = () => {};
  #focused?: View;
  #changes = 0;
  #isLayoutDue = false;
  #isTelling = false;
  /**
   * Keys of tag, event and detail that have been told. A clone has its old tag and isn't told
   * again, while a newly created view with a new tag is.
   */
  readonly #told = new Set<string>();
  /** The system's picture lies over the app until it is taken away. */
  isCovered = true;

  constructor(
    readonly phone: Phone,
    readonly size: { width: number; height: number; top: number; bottom: number },
  ) {}

  // --- What the renderer asks for

  #row = () => [0, 0, this.size.width, 40];
  /**
   * Answers through a timer, never within the call itself. With a width of 390, `measure` answers
   * 0, 0, 390, 40, 0, 0, and `measureInWindow` just the first four.
   */
  #later =
    (...more: number[]) =>
    (_view: View, ...given: unknown[]) => {
      const answer = given.at(-1) as Measured;
      this.phone.later(() => answer(...this.#row(), ...more));
    };
  readonly manager = {
    createNode: (
      tag: number,
      name: string,
      _root: number,
      props: object,
      handle: unknown,
    ): View => ({
      tag,
      name,
      props: { ...props },
      handle,
      children: [],
    }),
    // The renderer treats a delivered tree as unchangeable and works on clones. The list of
    // children must be copied, or a later `appendChild` on the clone would also change the tree on
    // show.
    cloneNode: (view: View) => ({ ...view, children: [...view.children] }),
    cloneNodeWithNewChildren: (view: View, children: View[] = []) => ({
      ...view,
      children: [...children],
    }),
    cloneNodeWithNewProps: (view: View, props: object) => ({
      ...view,
      props: { ...view.props, ...props },
      children: [...view.children],
    }),
    cloneNodeWithNewChildrenAndProps: (
      view: View,
      one: View[] | object,
      other: View[] | object,
    ) => {
      // Takes children and props in either order: whichever comes as an array is the children. If
      // the first isn't an array, the second is taken for them, and null or undefined there gives
      // an empty list.
      const [children, props] = Array.isArray(one) ? [one, other] : [other, one];
      return {
        ...view,
        props: { ...view.props, ...props },
        children: [...((children as View[]) ?? [])],
      };
    },
    createChildSet: () => [],
    appendChild: (parent: View, child: View) => {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    // Replaces the whole tree. Trees that arrive while a layout pass is due share that pass, so
    // three within 5 ms lead to one.
    completeRoot: (_root: number, views: View[]) => {
      this.#views = views;
      if (!this.#isLayoutDue) this.phone.later(this.#layOut, 5);
      this.#isLayoutDue = true;
    },
    registerEventHandler: (handler: Handler) => {
      this.#tell = handler;
    },
    measure: this.#later(0, 0),
    measureInWindow: this.#later(),
    // Passes `answer` on as the last argument, where `#later` looks for it. The other view doesn't
    // affect the numbers, and the failure callback isn't called.
    measureLayout: (view: View, _other: View, _fail: unknown, answer: Measured) =>
      this.#later()(view, answer),
    getBoundingClientRect: this.#row,
    getRelativeLayoutMetrics: this.#row,
    configureNextLayoutAnimation: (_how: object, done?: () => void) => done?.(),
    // Commands join the native calls under names like "View.focus", so `asked` finds them too.
    // Focus moves on a timer, and the view is looked up by tag only then, as it may have been
    // cloned meanwhile.
    dispatchCommand: (view: View, command: string) => {
      this.phone.calls.push({ name: `${view.name}.${command}`, given: [] });
      if (command === 'focus') this.phone.later(() => this.#focus(this.#now(view)));
      if (command === 'blur') this.phone.later(() => this.#focus(undefined));
    },
    sendAccessibilityEvent() {},
    setNativeProps() {},
    findShadowNodeByTag_DEPRECATED: () => null,
    findNodeAtPoint() {},
    setIsJSResponder() {},
    compareDocumentPosition: () => 0,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 536870912,
    // What a member does is drawn at once.
    unstable_getCurrentEventPriority: () => (this.#isTelling ? 2 : 32),
  };

  /**
   * Finds the newest clone of a view by its tag, or gives back the view itself if the tree no
   * longer has it.
   */
  #now = (view: View) => this.all().find(({ tag }) => tag === view.tag) ?? view;
  /**
   * While the handler runs, `#isTelling` makes the renderer see a discrete event (2) instead of
   * the default (32). `guard` catches what the handler throws, so the flag is reset after an error
   * too.
   */
  fire(view: View, event: string, body: object = {}) {
    if (this.phone.isOver || !this.phone.hasEvent(view.name, event)) return;
    this.#isTelling = true;
    this.phone.guard(event, () =>
      this.#tell(view.handle, event, this.phone.inside({ target: view.tag, ...body })),
    );
    this.#isTelling = false;
  }
  #once(view: View, event: string, body?: object, what = '') {
    const key = `${view.tag} ${event} ${what}`;
    if (this.#told.has(key)) return;
    this.#told.add(key);
    this.fire(view, event, body);
  }
  /** Native views tell of themselves: their size, the phone's edges, pictures that have come. */
  #layOut = () => {
    // Cleared before any event is told: a tree that the app delivers in answer must be able to
    // order the next pass.
    this.#isLayoutDue = false;
    const { width, height, top, bottom } = this.size;
    const frame = { x: 0, y: 0, width, height };
    for (const view of this.all()) {
      const { name, props } = view;
      if (name === 'RNCSafeAreaProvider')
        this.#once(view, 'topInsetsChange', { insets: { top, bottom, left: 0, right: 0 }, frame });
      if (props.onLayout) {
        // Containers get the screen's full height and other views 40, the same as a measured row.
        // On a screen 800 high, a scroll view is told 800 and a paragraph 40.
        const isTall = /Scroll|SafeArea|RNSScreen|^RCTView$/.test(name);
        this.#once(view, 'topLayout', { layout: { ...frame, height: isTall ? height : 40 } });
      }
      if (/Image/.test(name) && props.source) {
        const source = {
          width: 100,
          height: 100,
          url: '',
          uri: '',
          isAnimated: false,
          mediaType: null,
        };
        // The source is part of the key, so a view that changes its picture tells of loading
        // again, but not when it is drawn anew with the same one.
        const picture = JSON.stringify(props.source);
        this.#once(view, 'topLoadStart', {}, picture);
        this.#once(view, 'topLoad', { source, cacheType: 'none' }, picture);
        this.#once(view, 'topLoadEnd', {}, picture);
      }
      if (/ModalHostView/.test(name) && props.visible !== false) this.#once(view, 'topShow');
    }
  };

  #focus(view: View | undefined) {
    // The newest clone is needed here, since its `text` is what the end of editing reports. The
    // old field hears of its end and blur before the new one hears of its focus; the same tag
    // again does nothing.
    const before = this.#focused && this.#now(this.#focused);
    if (before?.tag === view?.tag) return;
    this.#focused = view;
    if (before) {
      this.fire(before, 'topEndEditing', { text: before.props.text ?? '' });
      this.fire(before, 'topBlur');
    }
    if (view) this.fire(view, 'topFocus');
  }

  // --- A member's eyes

  all = () => flat(this.#views);
  /** All views in front. */
  seen = () => (this.isCovered ? [] : flat(this.#views, seenIn));
  texts = () =>
    this.seen()
      .filter(isText)
      .map((view) => textOf(view).trim())
      .filter(Boolean);
  has = (id: string) => this.seen().some(({ props }) => props.testID === id);

  async until<Value>(what: string, look: () => Value | false | undefined): Promise<Value> {
    // Looks before it checks failures and time, so there is at least one look and a find wins over
    // both. Any falsy result, also 0 or an empty text, means not yet. A failure on the phone ends
    // the wait early.
    for (const end = Date.now() + patience(); ; ) {
      const found = look();
      if (found) return found;
      const { failures } = this.phone;
      if (failures.length > 0) throw new Error(failures.join('\n'));
      if (Date.now() > end) throw new Error(`Never seen: ${what}. There is: ${this.#inWords()}`);
      await new Promise((resolve) => setTimeout(resolve, 20));
    }
  }
  #inWords() {
    const alerts = this.phone.dialogs.map(({ text }) => `an alert, ${text}`);
    const { requests } = this.phone.network;
    const asked = requests.slice(-3).map(({ method, url }) => `${method} ${url}`);
    return [...this.texts().slice(-30), ...alerts, ...asked].join(' | ');
  }
  /** Waits for a view with this test id or text. */
  shows = (wanted: string) => this.until(wanted, () => this.#named(wanted));
  /** Waits for a text that has these words. */
  sees = (text: string) => this.until(text, () => this.texts().some((one) => one.includes(text)));

  // --- And hands

  /** The way down to the view that fits and lies on top. */
  #wayTo(fits: (view: View) => boolean): View[] | undefined {
    // Later siblings lie on top, so the search starts from the last child, and it tries children
    // before their parent. If two siblings both fit, the later wins; if a view and its child fit,
    // the child does. The result runs from the root down to the find.
    const search = (view: View, above: View[]): View[] | undefined => {
      const way = [...above, view];
      for (const child of seenIn(view).toReversed()) {
        const found = search(child, way);
        if (found) return found;
      }
      return fits(view) ? way : undefined;
    };
    if (this.isCovered) return undefined;
    for (const view of this.#views.toReversed()) {
      const found = search(view, []);
      if (found) return found;
    }
    return undefined;
  }
  /** A view by its test id or its text. */
  #named = (wanted: string) =>
    this.#wayTo(({ props }) => props.testID === wanted) ??
    this.#wayTo((view) => isText(view) && textOf(view).trim() === wanted);

  /** Presses what has this test id or text, as soon as it is there and can be pressed. */
  async press(...wanted: string[]) {
    for (const one of wanted) {
      const button = await this.until(`a button ${one}`, () => {
        const way = this.#named(one);
        // The nearest view on the way down that takes clicks wins, starting from the named one:
        // for a text "Save" within a button, that is the button. If there is none, the first one
        // inside the named view is taken.
        const found =
          way?.findLast(({ props }) => props.onClick) ??
          flat(way?.slice(-1) ?? []).find(({ props }) => props.onClick);
        const isOff = (found?.props.accessibilityState as { disabled?: boolean })?.disabled;
        // `pointerEvents` of "none" on any view along the way blocks the press, as does a disabled
        // button; `until` then keeps looking until that changes.
        return !isOff && !way?.some(({ props }) => props.pointerEvents === 'none') && found;
      });
      this.fire(button, 'topClick');
    }
  }
  async type(id: string, text: string) {
    // The id may sit on a wrapper: the first text field at or below the named view is used.
    const field = await this.until(`a field ${id}`, () =>
      flat(this.#named(id)?.slice(-1) ?? []).find(isField),
    );
    // Focus comes first, so a field that was being edited ends and blurs before this one changes.
    // The text sent is the field's whole new content, not an addition to it.
    this.#focus(field);
    this.fire(field, 'topChange', { text, eventCount: ++this.#changes });
  }
  /** Answers the system's alert or sheet that has this button. */
  async answer(button: string) {
    const dialog = await this.until(`an alert with ${button}`, () =>
      this.phone.dialogs.find(({ buttons }) => buttons.includes(button)),
    );
    dialog.press(button);
  }
}
