/*
 * Runs both address checks over one table. A web address passes both, while a "data:" address
 * passes only the second, and only as a base64 PDF.
 */
import { isPdfAddress, isWebAddress } from './webAddress';

test.each([
  { address: 'https://ornek.example/form?x=1', isWeb: true, isPdf: true },
  { address: 'HTTP://ornek.example', isWeb: true, isPdf: true },
  { address: 'data:application/pdf;base64,JVBERi0=', isWeb: false, isPdf: true },
  { address: 'data:text/html,<script>alert(1)</script>', isWeb: false, isPdf: false },
  { address: 'javascript:alert(1)//https://ornek.example', isWeb: false, isPdf: false },
  { address: ' javascript:alert(1)', isWeb: false, isPdf: false },
  { address: 'file:///data/poliksa', isWeb: false, isPdf: false },
  { address: 'blob:https://ornek.example/1', isWeb: false, isPdf: false },
  { address: 'tel:112', isWeb: false, isPdf: false },
  { address: '', isWeb: false, isPdf: false },
])('$address', ({ address, isWeb, isPdf }) => {
  expect(isWebAddress(address)).toBe(isWeb);
  expect(isPdfAddress(address)).toBe(isPdf);
});
