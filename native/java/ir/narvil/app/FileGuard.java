package ir.narvil.app;

import android.webkit.WebResourceRequest;
import android.webkit.WebResourceResponse;
import android.webkit.WebView;
import com.getcapacitor.Bridge;
import com.getcapacitor.BridgeWebViewClient;
import java.io.ByteArrayInputStream;

/**
 * Local files are served from the app's origin so that they can be played. A link or frame pointing
 * at one could run downloaded HTML with the app's privileges, so it gets an empty response.
 */
class FileGuard extends BridgeWebViewClient {

    FileGuard(Bridge bridge) {
        super(bridge);
    }

    @Override
    public WebResourceResponse shouldInterceptRequest(WebView view, WebResourceRequest request) {
        if (isFile(request.getUrl().getPath()) && isPage(request)) {
            return new WebResourceResponse("text/plain", "utf-8", new ByteArrayInputStream(new byte[0]));
        }
        return super.shouldInterceptRequest(view, request);
    }

    private static boolean isFile(String path) {
        return path != null && (path.startsWith(Bridge.CAPACITOR_FILE_START) || path.startsWith(Bridge.CAPACITOR_CONTENT_START));
    }

    /** Windows and frames accept HTML; media and image requests don't. */
    private static boolean isPage(WebResourceRequest request) {
        return request.isForMainFrame() || request.getRequestHeaders().toString().contains("text/html");
    }
}
