package ir.narvil.app;

import android.content.Intent;
import android.os.Bundle;
import com.getcapacitor.BridgeActivity;

public class MainActivity extends BridgeActivity {

    @Override
    public void onCreate(Bundle savedInstanceState) {
        int flags = getIntent().getFlags();
        boolean isRestored = savedInstanceState != null || (flags & Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0;
        // Android hands a restored activity its first intent again, perhaps with the link of an old
        // payment. A new link arrives separately.
        if (isRestored) setIntent(new Intent(Intent.ACTION_MAIN));
        registerPlugin(PhonePlugin.class);
        super.onCreate(savedInstanceState);
        // The bridge is null on a phone without a web view.
        if (bridge != null) bridge.setWebViewClient(new FileGuard(bridge));
    }
}
