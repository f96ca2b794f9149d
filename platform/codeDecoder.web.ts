import { BarcodeDetector, prepareZXingModule } from 'barcode-detector/ponyfill';

// The decoder is served with the app; left alone, it would be fetched from outside.
const decoder = require('zxing-wasm/reader/zxing_reader.wasm') as string;
prepareZXingModule({ overrides: { locateFile: () => decoder } });

const detector = new BarcodeDetector({
  formats: [
    'qr_code',
    'code_128',
    'code_39',
    'code_93',
    'ean_13',
    'ean_8',
    'upc_a',
    'upc_e',
    'itf',
  ],
});

export const decode = async (source: HTMLVideoElement | Blob): Promise<string | undefined> =>
  (await detector.detect(source))[0]?.rawValue;
