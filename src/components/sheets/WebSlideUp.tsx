import FontAwesome from '@expo/vector-icons/FontAwesome';
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_HEIGHT } from '#/core/constants';
import { userAgent } from '#/platform/device';
import { WebView } from '#/platform/WebView';
import { CustomSlideUp } from './CustomSlideUp';
import type { SlideUpHandle } from './SlideUpHandle';

interface WebSlideUpProps {
  slideUpRef: Ref<SlideUpHandle>;
  url: string;
  height?: number;
}

/** A web page under an address bar that can be read but not edited. */
export function WebSlideUp({ slideUpRef, url, height = 0.9 * WINDOW_HEIGHT }: WebSlideUpProps) {
  return (
    <CustomSlideUp slideUpRef={slideUpRef} height={height} containerPaddingHorizontal={0}>
      <Page url={url} />
    </CustomSlideUp>
  );
}

function Page({ url }: { url: string }) {
  const [address, setAddress] = useState(url);
  return (
    <>
      <View style={styles.top}>
        <View style={styles.bar}>
          <FontAwesome name="lock" size={18} color={color.slate} style={styles.lock} />
          <CustomText numberOfLines={1} selectable style={styles.address}>
            {address || url}
          </CustomText>
        </View>
      </View>
      <WebView url={url} userAgent={`${userAgent()} - Zeltora - Android`} onLoadEnd={setAddress} style={styles.page} />
    </>
  );
}

const styles = StyleSheet.create({
  // Leaves room for the close control.
  top: { height: 40, marginTop: 5, paddingHorizontal: 60, justifyContent: 'center' },
  bar: {
    height: 30,
    borderRadius: 10,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 10,
    backgroundColor: color.slateLight,
  },
  lock: { marginHorizontal: 7 },
  address: { flex: 1 },
  page: { flex: 1 },
});
