/*
 * Builds the addresses of the resource and table bundles for this platform and language from
 * _client_info, and has the bundle manager read what they offer.
 */
using System.Collections;

namespace Game;

public sealed partial class AppVerifying
{
    /// <summary>A routine that learns which bundles this version has and which of them the disk lacks.</summary>
    public IEnumerator DownloadAssetbundleInfo(Action<bool> onResult)
    {
        // A version check must have filled _client_info before this runs.
        var info = _client_info!;
        var platform = AssetBundleUtility.GetAssetBundlePlatformName();
        var resources = $"{info.resource_bundle_url}/{info.resource_bundle_version}/{platform}";
        var tables = $"{info.table_bundle_url}/{info.table_bundle_version}/{platform}_Table/{Global.DataManager.Language}";
        // Stays false when the manager ends without calling OnRead, so onResult then hears a
        // failure.
        var isRead = false;
        yield return Global.StartRoutine(Global.AssetBundleManager.DownloadAssetbundleInfo(resources, tables, OnRead, unloadAllAssetBundle: true));
        onResult(isRead);

        void OnRead(bool success, string message)
        {
            Log.Info($"DownloadAssetbundleInfo: {message}");
            isRead = success;
        }
    }
}
