const { mkdirSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins')

/**
 * Health Connect links to the application's privacy policy, and does not ask for any permission if
 * that link leads nowhere. The library's own plugin lets the link open the application, which shows
 * no policy.
 */
exports.withPrivacyPolicy = (config, address) => {
  config = withAndroidManifest(config, project => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults)
    const activity = {
      $: {
        'android:name': '.PrivacyPolicyActivity',
        'android:exported': 'true',
        'android:theme': '@android:style/Theme.NoDisplay',
      },
      'intent-filter': [filterOf('androidx.health.ACTION_SHOW_PERMISSIONS_RATIONALE')],
    }
    // Android 14 and later open the privacy policy through this alias.
    const alias = {
      $: {
        'android:name': 'ViewPermissionUsageActivity',
        'android:exported': 'true',
        'android:targetActivity': '.PrivacyPolicyActivity',
        'android:permission': 'android.permission.START_VIEW_PERMISSION_USAGE',
      },
      'intent-filter': [
        filterOf(
          'android.intent.action.VIEW_PERMISSION_USAGE',
          'android.intent.category.HEALTH_PERMISSIONS',
        ),
      ],
    }
    application.activity = [...(application.activity ?? []), activity]
    application['activity-alias'] = [...(application['activity-alias'] ?? []), alias]
    return project
  })
  return withDangerousMod(config, [
    'android',
    project => {
      if (!address) throw new Error('The build value PRIVACY_POLICY_URL is missing.')
      const name = project.android.package
      const sources = join(project.modRequest.platformProjectRoot, 'app/src/main/java')
      const folder = join(sources, ...name.split('.'))
      mkdirSync(folder, { recursive: true })
      writeFileSync(join(folder, 'PrivacyPolicyActivity.java'), activityOf(name, address))
      return project
    },
  ])
}

const filterOf = (action, category) => ({
  action: [{ $: { 'android:name': action } }],
  ...(category && { category: [{ $: { 'android:name': category } }] }),
})

const activityOf = (packageName, address) => `package ${packageName};

import android.app.Activity;
import android.content.ActivityNotFoundException;
import android.content.Intent;
import android.net.Uri;
import android.os.Bundle;

public class PrivacyPolicyActivity extends Activity {
  @Override
  protected void onCreate(Bundle savedInstanceState) {
    super.onCreate(savedInstanceState);
    try {
      startActivity(new Intent(Intent.ACTION_VIEW, Uri.parse(${JSON.stringify(address)})));
    } catch (ActivityNotFoundException noBrowser) {
      // There is nothing to show the policy in.
    }
    finish();
  }
}
`
