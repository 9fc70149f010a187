import { type ReactNode, useEffect, useRef } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { useWebPage } from '#/components/sheets/useWebPage';
import { color, constant } from '#/components/theme';
import { useAppNavigation } from '#/core/navigation/routes';
import { CommentInput } from '../../components/CommentInput';
import type { EntityTarget, Reactions } from '../../types';
import { LatestComments } from './LatestComments';
import { PostActionBar } from './PostActionBar';
import { PostCaption } from './PostCaption';

interface Props {
  /** The row that names who shows the picture. */
  author: ReactNode;
  /** What is liked and commented on: always the picture shown. */
  target: EntityTarget;
  object?: Reactions;
  caption?: string;
  tags?: ReactNode;
  onPressZeltora?: () => void;
  /** The pictures, as wide as the screen. */
  children: ReactNode;
}

/** Pictures with what was said about them, and a field to say more. */
export function ViewerBody({ author, target, object, caption, tags, onPressZeltora, children }: Props) {
  const navigation = useAppNavigation();
  const { openUrl, webPage } = useWebPage();
  const scroller = useRef<ScrollView>(null);
  const top = useRef<View>(null);
  const comments = useRef<View>(null);

  // While the student writes, the latest comments stand in what the keyboard leaves of the screen.
  useEffect(() => {
    const listener = Keyboard.addListener('keyboardDidShow', () => {
      top.current?.measureInWindow((_x, start) => {
        comments.current?.measureInWindow((_left, y) => scroller.current?.scrollTo({ y: y - start - 20 }));
      });
    });
    return () => listener.remove();
  }, []);

  return (
    <>
      <ScrollView
        ref={scroller}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.scroll}
      >
        <View ref={top} style={[styles.texts, styles.author]}>
          {author}
        </View>
        {children}
        <View style={styles.texts}>
          <PostCaption caption={caption} openUrl={openUrl} />
          {tags}
          <PostActionBar {...target} object={object} onPressZeltora={onPressZeltora} />
          <View style={styles.divider} />
          {(object?.numberOfComments ?? 0) > 0 && (
            <LatestComments
              {...target}
              containerRef={comments}
              openUrl={openUrl}
              onSeeAllComments={() => navigation.push('Comment', target)}
            />
          )}
        </View>
      </ScrollView>
      <CommentInput {...target} />
      {webPage}
    </>
  );
}

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  texts: { paddingHorizontal: constant.CARD_PADDING },
  author: { paddingTop: 10 },
  divider: { height: 1.5, marginVertical: 5, backgroundColor: color.grayDark },
});
