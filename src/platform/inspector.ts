import type { DevToolsPluginClient } from 'expo/devtools';

let connection: DevToolsPluginClient | undefined;

/** Waits for the developer's store inspector, which may never come. */
export function connectInspector() {
  // Release builds leave the inspector's library out: they drop what only this condition reaches.
  if (__DEV__ && !connection) {
    import('expo/devtools')
      .then(({ getDevToolsPluginClientAsync }) => getDevToolsPluginClientAsync('poliksa-stores'))
      .then((client) => {
        connection = client;
      })
      .catch(() => undefined);
  }
}

export function sendToInspector(message: string, payload: object) {
  if (connection?.isConnected()) connection.sendMessage(message, payload);
}
