using System.Collections;

namespace Game;

public sealed partial class ResourceManager
{
    /// <summary>Hears how far a scene is loaded, 0 to 1.</summary>
    public event Action<float>? OnLoadingProgressCallBack;

    /// <summary>A routine that puts a scene in the place of the open ones, or beside them.</summary>
    public IEnumerator LoadSceneAsync(string LevelName, bool isAdditive)
    {
        if (Global.AssetBundleManager.UseAssetBundle)
        {
            var loading = Scenes.LoadAsync(LevelName, isAdditive ? SceneMode.Additive : SceneMode.Single);
            loading.ActivationAllowed = false;
            while (loading.Progress < 0.9f)
            {
                OnLoadingProgressCallBack?.Invoke(loading.Progress);
                yield return null;
            }
            loading.ActivationAllowed = true;
            while (!loading.Done)
            {
                OnLoadingProgressCallBack?.Invoke(loading.Progress);
                yield return null;
            }
        }
        OnLoadingProgressCallBack?.Invoke(1);
        yield return null;
    }

    /// <summary>A routine that opens a scene beside the others.</summary>
    public IEnumerator LoadAddSceneAsync(string LevelName)
    {
        var loading = Global.AssetBundleManager.UseAssetBundle ? Scenes.LoadAsync(LevelName, SceneMode.Additive) : null;
        while (loading is { Done: false })
        {
            OnLoadingProgressCallBack?.Invoke(loading.Progress);
            yield return null;
        }
        OnLoadingProgressCallBack?.Invoke(1);
    }

    /// <param name="onUnloadAction">Called in each frame that the scene takes to go.</param>
    public IEnumerator UnLoadAddSceneAsync(string sceneName, Action? onUnloadAction = null)
    {
        var unloading = Scenes.UnloadAsync(sceneName);
        while (!unloading.Done)
        {
            onUnloadAction?.Invoke();
            yield return null;
        }
    }
}
