/** For services that the customer must never notice: their failures end here. */
export async function withoutFailing(call: () => unknown): Promise<void> {
  try {
    await call();
  } catch {
    // Nothing depends on it.
  }
}
