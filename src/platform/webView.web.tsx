import { View } from 'react-native';
import { isWebAddress } from './webAddress';
import type * as phone from './webView';

/** Without "allow-same-origin" even a page of the app's own address is a stranger to it. */
const PERMISSIONS = 'allow-scripts allow-forms';

export const WebView: typeof phone.WebView = ({ uri, style }) =>
  isWebAddress(uri) ? (
    <View style={style}>
      <iframe
        title={uri}
        src={uri}
        sandbox={PERMISSIONS}
        referrerPolicy="no-referrer"
        style={{ flex: 1, width: '100%', border: 0 }}
      />
    </View>
  ) : null;
