// A finger on the app: touches pass through React Native's own event system, which decides what takes them.
const React = require('react');

const touchEvents = ['Start', 'Move', 'End', 'Cancel'].map((phase) => {
  const bubbled = `onTouch${phase}`;
  return [`topTouch${phase}`, { phasedRegistrationNames: { bubbled, captured: `${bubbled}Capture` } }];
});

/** The view around this one, as the phone's own tree of views has it. */
function around({ view }) {
  let outer = view.return;
  while (outer && !outer.stateNode?.node) outer = outer.return;
  return outer;
}
const INSIDE = 16;
const ELSEWHERE = 1;
function place(node, other) {
  for (let outer = around(other); outer; outer = around(outer.stateNode.node)) {
    if (outer.stateNode.node.view.stateNode === node.view.stateNode) return INSIDE;
  }
  return ELSEWHERE;
}

const idle = () => undefined;
/** What the phone tells of its tree of views, by which a touch finds its way. */
const tree = { getParentNode: around, compareDocumentPosition: place, measure: idle, linkRootNode: idle };

/** Draws what is given as a phone does, and returns the finger: it taps the view with that `testID`, at a place. */
async function drawForTouches(content) {
  const views = [];
  let hand;
  const copy = (view) => ({ ...view });
  globalThis.nativeFabricUIManager = {
    createNode: (_tag, _type, _root, _props, view) => {
      views.push(view);
      return { view };
    },
    cloneNode: copy,
    cloneNodeWithNewChildren: copy,
    cloneNodeWithNewProps: copy,
    cloneNodeWithNewChildrenAndProps: copy,
    createChildSet: () => [],
    appendChild: idle,
    appendChildToSet: idle,
    completeRoot: idle,
    setIsJSResponder: idle,
    registerEventHandler: (handler) => {
      hand = handler;
    },
  };
  let renderer;
  jest.isolateModules(() => {
    jest.doMock('react', () => React);
    jest.doMock('react-native/Libraries/Renderer/shims/ReactNativeViewConfigRegistry', () => ({
      customBubblingEventTypes: Object.fromEntries(touchEvents),
      customDirectEventTypes: {},
      get: (uiViewClassName) => ({ uiViewClassName, validAttributes: {} }),
    }));
    renderer = require('react-native/Libraries/Renderer/implementations/ReactFabric-dev');
  });
  await new Promise((done) => renderer.render(content, 1, done, true));

  return (testID, pageX, pageY) => {
    const view = views.find(({ memoizedProps }) => memoizedProps.testID === testID);
    const touch = { identifier: 0, pageX, pageY, timestamp: Date.now() };
    hand(view, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
    hand(view, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
  };
}

module.exports = { drawForTouches, tree };
