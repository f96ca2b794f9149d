/** A PDF of one page, as wide as A4, that shows a JPEG. */
export function pdfOf(jpeg: Buffer, width: number, height: number) {
  // The width is 595 points and the height keeps the image's proportions, so 1000 × 1414 pixels
  // gives 595 × 841.
  const [across, down] = [595, Math.round((595 * height) / width)];
  // Text is kept as latin1, one character to a byte, so the string's length is the byte count that
  // /Length needs.
  const stream = (entries: string, body: string) =>
    `<< ${entries} /Length ${body.length} >>\nstream\n${body}\nendstream`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${across} ${down}] /Contents 4 0 R /Resources << /XObject << /Sheet 5 0 R >> >> >>`,
    stream('', `${across} 0 0 ${down} 0 0 cm /Sheet Do`),
    stream(
      `/Type /XObject /Subtype /Image /Width ${width} /Height ${height} /ColorSpace /DeviceRGB /BitsPerComponent 8 /Filter /DCTDecode`,
      jpeg.toString('latin1'),
    ),
  ];
  let file = '%PDF-1.4\n';
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  for (const [at, object] of objects.entries()) {
    // The offset is taken before the object is appended, so it points at the object's first byte.
    table += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${at + 1} 0 obj\n${object}\nendobj\n`;
  }
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file + table + trailer, 'latin1');
}
