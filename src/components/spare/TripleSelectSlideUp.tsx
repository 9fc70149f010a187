import type { Ref } from 'react';
import type { SlideUpHandle } from '../sheets/SlideUpHandle';
import { type ColumnsProps, ColumnsSlideUp } from './ColumnsSlideUp';

interface TripleSelectSlideUpProps extends ColumnsProps<'one' | 'two' | 'three'> {
  slideUpRef: Ref<SlideUpHandle>;
  title?: string;
  /** How the lists share the width. */
  listFlex?: [number, number, number];
}

/** Three choices beside each other, any of which may stay open. */
export function TripleSelectSlideUp({ listFlex, ...lists }: TripleSelectSlideUpProps) {
  return <ColumnsSlideUp {...lists} columns={['one', 'two', 'three']} gap={10} weights={listFlex} />;
}
