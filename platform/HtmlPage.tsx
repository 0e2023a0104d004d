import { Platform, StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import type { HtmlPageProps } from './HtmlPage.types';
import { openWebUrl } from './openUrl';

/**
 * A page that somebody else has written, over the whole of its parent. It runs no scripts and belongs to no website;
 * what is tapped in it opens outside the app, and only web addresses do.
 */
export function HtmlPage({ html, label }: HtmlPageProps) {
  return (
    <WebView
      source={{ html }}
      javaScriptEnabled={false}
      domStorageEnabled={false}
      allowFileAccess={false}
      setSupportMultipleWindows={false}
      // The library itself would open any address that isn't on this list, also another app's.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, navigationType }) => {
        if (url === 'about:blank') return true;
        // Android doesn't say what a link was followed by.
        if (navigationType === 'click' || Platform.OS === 'android') openWebUrl(url).catch(() => undefined);
        return false;
      }}
      startInLoadingState
      accessibilityLabel={label}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
