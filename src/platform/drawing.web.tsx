import type * as phone from './drawing';

/** Browsers would squeeze it beside a long text, which phones don't do. */
const atItsSize = { flexShrink: 0 };

export const Drawing: typeof phone.Drawing = (props) => (
  <svg aria-hidden style={atItsSize} {...props} />
);

export const Path: typeof phone.Path = (props) => <path {...props} />;

export const Circle: typeof phone.Circle = (props) => <circle {...props} />;
