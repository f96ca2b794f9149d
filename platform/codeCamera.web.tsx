/*
 * Shows the camera's picture in a video element and looks for a code in its current frame again
 * and again. One effect opens the camera and puts the stream into state; this starts the second,
 * which attaches the stream and decodes on a timer, and the third, which sets the torch. A camera
 * that doesn't open and a decoder that fails both end in `onUnavailable`.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { CodeCameraProps } from './codeCamera';

const lookEvery = 200;

/**
 * Imported at the first use, so the decoder isn't loaded with the screen.
 */
const decode = async (source: HTMLVideoElement | Blob) =>
  (await import('./codeDecoder.web')).decode(source);

const stop = (stream: MediaStream) => stream.getTracks().forEach((track) => track.stop());

// Pages that came over plain http have no `mediaDevices`: that rejects too.
const openCamera = async () =>
  navigator.mediaDevices.getUserMedia({
    video: { facingMode: 'environment', width: { ideal: 1280 } },
  });

export function CodeCamera({ torch, onRead, onUnavailable }: CodeCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const [stream, setStream] = useState<MediaStream>();
  const read = useEffectEvent(onRead);
  const unavailable = useEffectEvent(onUnavailable);

  useEffect(() => {
    let mounted = true;
    // The promise is kept for the clean-up: a camera that opens only after unmounting is stopped
    // too.
    const opening = openCamera();
    opening.then(setStream, () => mounted && unavailable());
    return () => {
      mounted = false;
      opening.then(stop, () => {});
    };
  }, []);

  useEffect(() => {
    const view = video.current;
    if (!stream || !view) return;
    view.srcObject = stream;
    let mounted = true;
    // Keeps a slow decoding from overlapping the next tick. After a failure it stays true, so
    // `unavailable` is told once.
    let looking = false;
    const timer = setInterval(() => {
      // Below this state the video has no frame to decode.
      if (looking || view.readyState < view.HAVE_CURRENT_DATA) return;
      looking = true;
      decode(view).then(
        (text) => {
          looking = false;
          if (mounted && text !== undefined) read(text);
        },
        () => mounted && unavailable(),
      );
    }, lookEvery);
    return () => {
      mounted = false;
      clearInterval(timer);
    };
  }, [stream]);

  useEffect(() => {
    const advanced = [{ torch } as MediaTrackConstraintSet];
    // Most cameras of computers have no torch.
    stream
      ?.getVideoTracks()[0]
      ?.applyConstraints({ advanced })
      .catch(() => {});
  }, [stream, torch]);

  return (
    <video
      ref={video}
      autoPlay
      muted
      playsInline
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}

export const readCodeIn = async (uri: string) => decode(await (await fetch(uri)).blob());
