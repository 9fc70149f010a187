/*
 * Shows a web page in a sheet, with its address above it. The bar starts from the requested `url`
 * and then follows the address that the web view passes on when a load ends, so it can differ from
 * `url` later.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddressBar } from '#/components/text/AddressBar';
import { WINDOW_HEIGHT } from '#/core/constants';
import { WebView } from '#/platform/pages/WebView';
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
  // Takes `url` at mount only; later values come from `onLoadEnd`. While it is empty, the bar
  // shows the current `url` instead.
  const [address, setAddress] = useState(url);
  return (
    <>
      <View style={styles.top}>
        <AddressBar address={address || url} />
      </View>
      <WebView url={url} namesApp onLoadEnd={setAddress} style={styles.page} />
    </>
  );
}

const styles = StyleSheet.create({
  // Leaves room for the close control.
  top: { height: 40, marginTop: 5, paddingHorizontal: 60, justifyContent: 'center' },
  page: { flex: 1 },
});
