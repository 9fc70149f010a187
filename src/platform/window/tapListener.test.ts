import { holdSecondTap } from './secondTap';
import './tapListener';

/** `ago` is how long the page was busy while the finger had already been there. */
function tap(press: jest.Mock, ago = 0) {
  const click = new MouseEvent('click', { bubbles: true, detail: 1, clientX: 100, clientY: 600 });
  Object.defineProperty(click, 'timeStamp', { value: performance.now() - ago });
  document.body.onclick = press;
  document.body.dispatchEvent(click);
}

test('a second tap is dropped also where a busy page hears of it late', () => {
  const press = jest.fn();
  const now = Date.now();
  tap(press);
  holdSecondTap();
  jest.spyOn(Date, 'now').mockReturnValue(now + 900);
  tap(press, 600);
  expect(press).toHaveBeenCalledTimes(1);
  tap(press);
  expect(press).toHaveBeenCalledTimes(2);
});
