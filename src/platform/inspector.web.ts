/** The inspector reaches phones through the development server; a page has the browser's tools. */
export function connectInspector() {}

export function sendToInspector(_message: string, _payload: object) {}
