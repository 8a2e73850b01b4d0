import type * as phone from './foldingView';

export const FoldingView: typeof phone.FoldingView = ({ isOpen, children }) => (
  <div
    inert={!isOpen}
    style={{
      display: 'grid',
      gridTemplateRows: isOpen ? '1fr' : '0fr',
      opacity: isOpen ? 1 : 0,
      transition: 'grid-template-rows 500ms, opacity 500ms',
    }}
  >
    {/* What is hidden can be scrolled, and would be by the focus: out from under a finger. */}
    <div style={{ display: 'flex', flexDirection: 'column', minHeight: 0, overflow: 'clip' }}>
      {children}
    </div>
  </div>
);
