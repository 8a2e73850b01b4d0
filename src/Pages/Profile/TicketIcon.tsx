import { Drawing, Path } from '../../platform/drawing';

/** A ticket with two notches, and a dotted line where it is torn off. */
export const TicketIcon = () => (
  <Drawing width={25} height={17} viewBox="0 0 20 14" fill="none" stroke="#1099FF" strokeWidth={1}>
    <Path d="M1 2.5A1.5 1.5 0 0 1 2.5 1h15A1.5 1.5 0 0 1 19 2.5v2.6a2 2 0 0 0 0 3.8v2.6a1.5 1.5 0 0 1-1.5 1.5h-15A1.5 1.5 0 0 1 1 11.5V8.9a2 2 0 0 0 0-3.8z" />
    <Path d="M12.5 3.2v1.4M12.5 6.3v1.4M12.5 9.4v1.4" />
  </Drawing>
);
