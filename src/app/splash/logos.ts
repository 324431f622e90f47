/** The companies' logos, in white for the splash. */
export const SPLASH_LOGOS = {
  default:
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 176 44" fill="none" stroke-linecap="round" stroke-linejoin="round"><path d="M42 17a19 19 0 1 1-10-12" stroke="#fff" stroke-width="5.5"/><path d="M16 24l8 8 17-20" stroke="#fcb222" stroke-width="5.5"/><path d="M62 5V37M77 17L63 29M68 25L78 37M87 27H107A10 10 0 1 0 103.5 34.6M116 5V37M125 17L134.5 37L144 17M173 27a10 10 0 1 0 -20 0a10 10 0 1 0 20 0" stroke="#fff" stroke-width="4.5"/></svg>',
  zorant:
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 149 44" fill="none" stroke-linecap="round" stroke-linejoin="round"><path d="M3 17H20L3 37H20M49 27a10 10 0 1 0 -20 0a10 10 0 1 0 20 0M58 17V37M58 27A10 10 0 0 1 68 17M97 27a10 10 0 1 0 -20 0a10 10 0 1 0 20 0M97 17V37M106 17V37M106 26A9 9 0 0 1 124 26V37M139 8V31A6 6 0 0 0 145 37H146M133 17H146" stroke="#fff" stroke-width="5"/></svg>',
};
