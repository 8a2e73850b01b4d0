/** Asks a service that answers with nothing but the caller's address. */
export async function getPublicIp(service: string): Promise<string> {
  const response = await fetch(service);
  if (!response.ok) throw new Error(`${service} answered ${response.status}`);
  return (await response.text()).trim();
}
