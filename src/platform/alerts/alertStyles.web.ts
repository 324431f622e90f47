/**
 * Each font weight is a family of its own. With any `font-weight` but 400 the browser would
 * embolden it again.
 */
export const ALERT_STYLES = `
.alert {
  padding: 0;
  border: 0;
  margin: auto;
  width: min(320px, 100vw - 48px);
  max-height: calc(100dvh - 64px);
  overflow: hidden auto;
  border-radius: 20px;
  background: #fff;
  color: #111113;
  box-shadow: 0 16px 48px rgb(17 17 19 / 18%);
  font-family: AeonikArabic-Regular, system-ui, sans-serif;
  text-align: center;
  overflow-wrap: anywhere;
  outline: 0;
  -webkit-user-select: none;
  user-select: none;
  animation: alert-in 160ms ease-out;
}
.alert::backdrop { background: rgb(17 17 19 / 45%); animation: alert-fade 160ms ease-out; }
.alert-card { padding: 24px 20px 20px; }
.alert h2 { margin: 0; font: 400 18px/26px AeonikArabic-SemiBold, system-ui, sans-serif; }
.alert p { margin: 0; font-size: 15px; line-height: 22px; color: #111113cc; white-space: pre-line; }
.alert h2 + p { margin-top: 8px; }
.alert-buttons { display: flex; gap: 8px; margin-top: 24px; }
.alert-stacked { flex-direction: column-reverse; }
.alert button {
  flex: 1 0 auto;
  min-width: 0;
  min-height: 48px;
  padding: 10px 16px;
  border: 0;
  border-radius: 12px;
  background: #111113;
  color: #fff;
  font: 400 15px/22px AeonikArabic-Medium, system-ui, sans-serif;
  overflow-wrap: anywhere;
  cursor: pointer;
  -webkit-tap-highlight-color: transparent;
}
.alert-buttons:not(.alert-stacked) button { flex-basis: 0; flex-shrink: 1; padding-inline: 8px; }
.alert button.alert-cancel { background: #1111130d; color: #111113; }
.alert button.alert-destructive { background: #d92d20; }
.alert button:active { opacity: 0.8; }
.alert button:focus-visible { outline: 2px solid #111113; outline-offset: 2px; }
@keyframes alert-in { from { opacity: 0; transform: translateY(8px) scale(0.98); } }
@keyframes alert-fade { from { opacity: 0; } }
@media (prefers-reduced-motion: reduce) { .alert, .alert::backdrop { animation: none; } }
`;
