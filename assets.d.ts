/** In the browser a font's address; on phones the build brings the font along. */
declare module '*.ttf' {
  const address: string;
  export default address;
}
