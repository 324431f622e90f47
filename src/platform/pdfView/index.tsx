/*
 * Shows a PDF with the native viewer, which needs a local path. A remote address is first
 * downloaded to the cache, with the loader in place of the viewer; any other address goes straight
 * through. The viewer then shows the same loader while it opens the file.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Pdf from 'react-native-pdf';
import { files } from '../files';
import { MAX_ZOOM, type PdfViewComponent, type PdfViewProps } from './contract';

const FIT_BOTH = 2;

/** Keeps a remote file in the cache, which signing out clears, for as long as it is shown. */
function useLocalFile(uri: string, onError: PdfViewProps['onError']): string | undefined {
  const [fetched, setFetched] = useState<{ uri: string; path: string }>();
  const isRemote = /^https?:/i.test(uri);
  const fail = useEffectEvent(onError);
  useEffect(() => {
    if (!isRemote) return;
    let isWanted = true;
    // Named by start time, so that a download's cleanup doesn't aim at the file of a later one.
    const path = `${files.cacheDirectory}shown/${Date.now()}.pdf`;
    const loading = files.fetchToCache(uri, path).then(
      () => isWanted && setFetched({ uri, path }),
      (failure) => isWanted && fail(failure),
    );
    return () => {
      isWanted = false;
      // Waits for the download to settle, so the file isn't removed while it is being written. The
      // failure handler above turns a failed download into a fulfilled promise, so this runs then
      // too.
      void loading.then(() => files.remove(path));
    };
  }, [isRemote, uri]);
  if (!isRemote) return uri;
  // Right after a change of `uri`, the state still holds the previous file, which must not appear
  // under the new address.
  return fetched?.uri === uri ? fetched.path : undefined;
}

export const PdfView: PdfViewComponent = ({
  uri,
  label,
  loader,
  isPicture = false,
  onLoad,
  onError,
}) => {
  const path = useLocalFile(uri, onError);
  if (!path) return <View style={styles.fill}>{loader}</View>;
  return (
    <View style={styles.fill} aria-label={label} pointerEvents={isPicture ? 'none' : 'auto'}>
      <Pdf
        source={{ uri: path }}
        trustAllCerts={false}
        enablePaging
        enableDoubleTapZoom
        singlePage={isPicture}
        fitPolicy={FIT_BOTH}
        maxScale={MAX_ZOOM}
        renderActivityIndicator={() => <>{loader}</>}
        onLoadComplete={(_count, _path, size) => onLoad?.(size)}
        onError={onError}
        style={styles.pages}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1, justifyContent: 'center' },
  pages: { flex: 1, backgroundColor: 'transparent' },
});
