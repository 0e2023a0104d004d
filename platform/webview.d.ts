/** Less than the library offers, so that no page of the app can be given scripts. */
declare module 'react-native-webview' {
  import type { ComponentType } from 'react';
  import type { ViewProps } from 'react-native';

  interface Props extends ViewProps {
    source: { html: string };
    javaScriptEnabled: false;
    domStorageEnabled: false;
    allowFileAccess: false;
    setSupportMultipleWindows: false;
    originWhitelist: string[];
    onShouldStartLoadWithRequest: (request: { url: string; navigationType: string }) => boolean;
    startInLoadingState?: boolean;
  }
  export const WebView: ComponentType<Props>;
}
