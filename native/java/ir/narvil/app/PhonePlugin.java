package ir.narvil.app;

import android.Manifest;
import android.app.DownloadManager;
import android.app.WallpaperManager;
import android.content.Context;
import android.content.Intent;
import android.database.Cursor;
import android.net.Uri;
import android.os.Build;
import android.os.Environment;
import com.getcapacitor.JSObject;
import com.getcapacitor.PermissionState;
import com.getcapacitor.Plugin;
import com.getcapacitor.PluginCall;
import com.getcapacitor.PluginMethod;
import com.getcapacitor.annotation.CapacitorPlugin;
import com.getcapacitor.annotation.Permission;
import com.getcapacitor.annotation.PermissionCallback;
import java.io.File;
import java.io.IOException;
import java.io.InputStream;
import java.net.HttpURLConnection;
import java.net.URI;
import java.net.URL;
import java.net.URLConnection;
import java.util.concurrent.Callable;

/**
 * Native features that no published plugin covers. Its interface is src/core/device/phonePlugin.ts.
 */
@CapacitorPlugin(
    name = "Phone",
    permissions = { @Permission(alias = "storage", strings = { Manifest.permission.WRITE_EXTERNAL_STORAGE }) }
)
public class PhonePlugin extends Plugin {

    private static final int TIMEOUT_MS = 10_000;

    /** Android 10 and later need no permission to save to the public folders. */
    @PluginMethod
    public void allowSaving(PluginCall call) {
        if (maySave()) call.resolve();
        else requestPermissionForAlias("storage", call, "onPermissionResult");
    }

    @PermissionCallback
    private void onPermissionResult(PluginCall call) {
        if (maySave()) call.resolve();
        else call.reject("The storage permission was denied.");
    }

    private boolean maySave() {
        return Build.VERSION.SDK_INT >= Build.VERSION_CODES.Q || getPermissionState("storage") == PermissionState.GRANTED;
    }

    /**
     * Uses the system's download manager, which continues in the background, shows a notification
     * and adds a number to a name that is already taken.
     */
    @PluginMethod
    public void startDownload(PluginCall call) {
        settle(call, () -> {
            String path = call.getString("folder") + "/" + call.getString("name");
            DownloadManager.Request request = new DownloadManager.Request(Uri.parse(call.getString("url")));
            request.setTitle(call.getString("title"));
            request.setNotificationVisibility(DownloadManager.Request.VISIBILITY_VISIBLE_NOTIFY_COMPLETED);
            boolean toAlbum = call.getBoolean("toAlbum", false);
            String directory = toAlbum ? Environment.DIRECTORY_PICTURES : Environment.DIRECTORY_DOWNLOADS;
            request.setDestinationInExternalPublicDir(directory, path);
            // Before Android 10, a file appears in the album only if it is scanned.
            if (toAlbum) request.allowScanningByMediaScanner();
            // A string, because JavaScript numbers can't hold every long.
            return new JSObject().put("id", Long.toString(downloadManager().enqueue(request)));
        });
    }

    @PluginMethod
    public void downloadState(PluginCall call) {
        settle(call, () -> {
            long id = Long.parseLong(call.getString("id"));
            try (Cursor row = downloadManager().query(new DownloadManager.Query().setFilterById(id))) {
                if (row == null || !row.moveToFirst()) throw new IOException("The download was removed.");
                return stateOf(row, downloadManager().getUriForDownloadedFile(id));
            }
        });
    }

    private static JSObject stateOf(Cursor row, Uri file) {
        JSObject state = new JSObject();
        state.put("status", number(row, DownloadManager.COLUMN_STATUS));
        state.put("reason", number(row, DownloadManager.COLUMN_REASON));
        state.put("received", number(row, DownloadManager.COLUMN_BYTES_DOWNLOADED_SO_FAR));
        state.put("total", number(row, DownloadManager.COLUMN_TOTAL_SIZE_BYTES));
        state.put("type", row.getString(row.getColumnIndexOrThrow(DownloadManager.COLUMN_MEDIA_TYPE)));
        state.put("path", file == null ? "" : file.toString());
        return state;
    }

    private static long number(Cursor row, String column) {
        return row.getLong(row.getColumnIndexOrThrow(column));
    }

    /** Cancels the download if it is running, and deletes its file. */
    @PluginMethod
    public void removeDownload(PluginCall call) {
        settle(call, () -> new JSObject().put("removed", downloadManager().remove(Long.parseLong(call.getString("id")))));
    }

    private DownloadManager downloadManager() {
        return (DownloadManager) getContext().getSystemService(Context.DOWNLOAD_SERVICE);
    }

    /** Fails if the file is gone, or if no app can show it. */
    @PluginMethod
    public void openFile(PluginCall call) {
        settle(call, () -> {
            Uri file = Uri.parse(call.getString("path"));
            Intent view = new Intent(Intent.ACTION_VIEW);
            view.setDataAndType(file, getContext().getContentResolver().getType(file));
            view.addFlags(Intent.FLAG_GRANT_READ_URI_PERMISSION);
            getActivity().startActivity(view);
            return new JSObject();
        });
    }

    /** Posts a file of the app's own. Resolves with the reply, which is empty on an error status. */
    @PluginMethod
    public void upload(PluginCall call) {
        String url = call.getString("url");
        FileUpload.Progress progress = sent -> notifyListeners("uploadProgress", new JSObject().put("url", url).put("sent", sent));
        Callable<JSObject> work = () -> {
            File file = new File(URI.create(call.getString("path")));
            HttpURLConnection connection = FileUpload.send(url, call.getString("field"), file, progress);
            int status = connection.getResponseCode();
            String reply = status < 400 ? FileUpload.replyOf(connection) : "";
            return new JSObject().put("status", status).put("reply", reply);
        };
        new Thread(() -> settle(call, work)).start();
    }

    @PluginMethod
    public void hasFile(PluginCall call) {
        boolean found;
        try (InputStream file = getContext().getContentResolver().openInputStream(Uri.parse(call.getString("path")))) {
            found = file != null;
        } catch (IOException | RuntimeException error) {
            found = false;
        }
        call.resolve(new JSObject().put("found", found));
    }

    /** Downloads the picture on a background thread, so that other plugin calls don't wait. */
    @PluginMethod
    public void setWallpaper(PluginCall call) {
        Callable<JSObject> work = () -> {
            try (InputStream picture = open(call.getString("url")).getInputStream()) {
                setOnBothScreens(picture);
            }
            return new JSObject();
        };
        new Thread(() -> settle(call, work)).start();
    }

    private void setOnBothScreens(InputStream picture) throws IOException {
        WallpaperManager wallpaper = WallpaperManager.getInstance(getContext());
        if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.N) {
            int bothScreens = WallpaperManager.FLAG_SYSTEM | WallpaperManager.FLAG_LOCK;
            if (wallpaper.setStream(picture, null, true, bothScreens) == 0) throw new IOException("The wallpaper was refused.");
        } else {
            wallpaper.setStream(picture);
        }
    }

    /**
     * An uncaught exception in a plugin method crashes the app, so this rejects the call instead.
     */
    private static void settle(PluginCall call, Callable<JSObject> work) {
        try {
            call.resolve(work.call());
        } catch (Exception error) {
            call.reject(error.toString(), error);
        }
    }

    /** Throws unless the response is an image. Reading throws on an error status. */
    private static URLConnection open(String url) throws IOException {
        URLConnection connection = new URL(url).openConnection();
        connection.setConnectTimeout(TIMEOUT_MS);
        connection.setReadTimeout(TIMEOUT_MS);
        String type = connection.getContentType();
        if (type == null || !type.startsWith("image/")) throw new IOException("Expected an image, got " + type);
        return connection;
    }
}
