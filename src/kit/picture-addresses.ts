/** The addresses of the client's own pictures, by their files. */
export default import.meta.glob<string>('/assets/images/**/*.{svg,webp}', {
  eager: true,
  query: '?no-inline',
  import: 'default',
});
