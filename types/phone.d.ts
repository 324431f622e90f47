/** Globals of the phone's engine that neither the language's nor the app kit's types name. */
declare function btoa(text: string): string;
declare function atob(text: string): string;

declare class TextEncoder {
  encode(text?: string): Uint8Array;
}
