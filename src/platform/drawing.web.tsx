import type * as phone from './drawing';

export const Drawing: typeof phone.Drawing = (props) => <svg aria-hidden {...props} />;

export const Path: typeof phone.Path = (props) => <path {...props} />;

export const Circle: typeof phone.Circle = (props) => <circle {...props} />;
