// What lies over the app on an iPhone: a chain, each link carried by the one below. iOS is quick to refuse:
// - nothing comes up on a link that carries another, be that on its way out, nor is a word said about it;
// - who is sent away while carrying another sends that one away, and stays, an invisible layer that takes all touches;
// - nobody can be sent away while still coming;
// - nothing comes up from a page that lies behind another, until that page is in front again.
// Android gives each modal a window of its own, and none minds the others.
const { createContext, createElement, useContext, useLayoutEffect, useState } = require('react');
const { Platform } = require('react-native');

const MOVE_MS = 30;

const makeLink = () => ({ below: null, carries: null, moves: false, leaves: false });
const page = makeLink();

const afterMove = (animationType, done) => setTimeout(done, animationType === 'none' ? 0 : MOVE_MS);

function present(on, link, animationType, done) {
  if (on.carries) return;
  on.carries = link;
  Object.assign(link, { below: on, moves: true, leaves: false });
  afterMove(animationType, () => {
    link.moves = false;
    done();
  });
}

function dismiss(asked, animationType, done) {
  const link = asked.carries ?? asked;
  if (!link.below || link.moves) return;
  Object.assign(link, { moves: true, leaves: true });
  const end = () => {
    if (link.below) link.below.carries = null;
    Object.assign(link, { below: null, moves: false });
  };
  // Without an animation it is gone at once, and only the word of it comes later.
  if (animationType === 'none') end();
  afterMove(animationType, () => {
    end();
    done();
  });
}

const Below = createContext(page);
/** Pages behind another are taken out of it. */
const InWindow = createContext(true);
let unmounted = [];

/** A page, as `RNSScreenContainer` has it. */
function Screen({ children, ...props }) {
  const isInWindow = useContext(InWindow) && props.activityState !== 0;
  return createElement(InWindow.Provider, { value: isInWindow }, createElement('RNSScreen', props, children));
}

/** React Native's own half of a modal, as `RCTModalHostViewComponentView` has it. */
function ModalHost({ visible, children, ...props }) {
  const chain = useContext(Below);
  const below = Platform.OS === 'ios' ? chain : makeLink();
  const canCome = useContext(InWindow) || Platform.OS !== 'ios';
  const [link] = useState(makeLink);
  const [host] = useState({ isPresented: false });
  useLayoutEffect(() => {
    host.props = props;
    if (visible === host.isPresented || (visible && !canCome)) return;
    host.isPresented = visible;
    link.isShown = visible;
    if (visible) present(below, link, props.animationType, () => host.props?.onShow?.({}));
    else dismiss(link, props.animationType, () => host.props?.onDismiss?.({}));
  });
  useLayoutEffect(
    () => () => {
      const { animationType } = host.props;
      host.props = null;
      link.isShown = false;
      if (!host.isPresented) return;
      // The phone takes out the innermost first, React tells it last.
      if (unmounted.length === 0) {
        queueMicrotask(() => {
          for (const leave of unmounted.reverse()) leave();
          unmounted = [];
        });
      }
      unmounted.push(() => dismiss(link, animationType, () => undefined));
    },
    [host, link],
  );
  const content = createElement(InWindow.Provider, { value: true }, children);
  return createElement(Below.Provider, { value: link }, createElement('RCTModalHostView', props, content));
}

/** Takes away what the system has laid over the app last. */
let answerLast;

/** A picker, or whatever else the system lays over the app. What finds no place never answers. */
function layOverApp() {
  let top = page;
  while (top.carries && !top.carries.leaves) top = top.carries;
  const link = { ...makeLink(), isShown: true };
  return new Promise((resolve) => {
    present(top, link, 'slide', () => {
      answerLast = (answer) => {
        // It answers first, and goes then.
        resolve(answer);
        dismiss(link, 'slide', () => undefined);
      };
    });
  });
}

/** What lies over the page, from the lowest; "dead" is what nobody sees, and nobody can close any more. */
function linksOverPage() {
  const links = [];
  for (let link = page.carries; link; link = link.carries) {
    links.push(link.moves ? 'moving' : link.isShown ? 'there' : 'dead');
  }
  return links;
}

module.exports = { ModalHost, Screen, layOverApp, answerLast: (answer) => answerLast(answer), linksOverPage };
