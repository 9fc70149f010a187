import { Fragment, type ReactNode } from 'react';
import { Carousel } from '#/components/containers/Carousel';
import { WINDOW_WIDTH } from '#/core/constants';

interface Props<Item> {
  items: Item[];
  nameOf: (item: Item) => string;
  renderItem: (item: Item) => ReactNode;
}

/** Cards side by side, one to a window's width. */
export function CardPager<Item>({ items, nameOf, renderItem }: Props<Item>) {
  return (
    <Carousel width={WINDOW_WIDTH} gap={0} dots="growing">
      {items.map((item) => (
        <Fragment key={nameOf(item)}>{renderItem(item)}</Fragment>
      ))}
    </Carousel>
  );
}
