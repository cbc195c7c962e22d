package ir.narvil.app;

import android.webkit.WebResourceRequest;
import android.webkit.WebResourceResponse;
import android.webkit.WebView;
import com.getcapacitor.Bridge;
import com.getcapacitor.BridgeWebViewClient;
import java.io.ByteArrayInputStream;

/**
 * The phone's files have addresses inside the app, so that it can play them. A link or a frame that
 * went there would run a downloaded page with all the rights of the app: it finds nothing.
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

    /** Windows and frames ask for HTML; players and pictures don't. */
    private static boolean isPage(WebResourceRequest request) {
        return request.isForMainFrame() || request.getRequestHeaders().toString().contains("text/html");
    }
}
