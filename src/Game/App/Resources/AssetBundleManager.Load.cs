using System.Collections;
using UIExtension;

namespace Game;

public sealed partial class AssetBundleManager
{
    /// <summary>A routine that opens all bundles of the lists and tells once whether it could, and why not.</summary>
    /// <param name="progressAction">Hears how much is done, 0 to 1.</param>
    public IEnumerator LoadResourceAssetbundle(Action<bool, string> resultAction, Action<float>? progressAction = null)
    {
        while (!BundleCache.Ready) yield return Wait.RealSeconds(1);

        foreach (var bundle in _asetbundleInfos.Values)
        {
            bundle._assetBundle?.Unload(withAssets: false);
            bundle._assetBundle = null;
        }
        yield return Assets.FreeUnused();

        // Loading goes on once a frame, so long frames would make it slow.
        var frameRate = Clock.TargetFrameRate;
        Clock.TargetFrameRate = 60;
        var (loaded, failure) = (0, "");
        yield return Fetch(
            [.. _asetbundleInfos.Values],
            _ => progressAction?.Invoke(++loaded / (float)_asetbundleInfos.Count),
            reason => failure = reason);
        if (failure.Length == 0)
        {
            // Only all together fit each other.
            foreach (var bundle in _asetbundleInfos.Values) bundle._assetBundle!.Cover();
            if (!Assets.CanReadCover())
            {
                UnLoadAllAssetbundle();
                failure = "The bundles are made for a newer program.";
            }
            progressAction?.Invoke(1);
            yield return null;
        }
        Clock.TargetFrameRate = frameRate;
        resultAction(failure.Length == 0, failure.Length == 0 ? TextExtension.SuccessText() : failure);
    }
}
