/*
 * Listens to the two login tasks that load bundles and read tables, and shows their progress on
 * one slider. Opening writes the version and the loading text, hides the slider and then
 * subscribes through OnEnterPage. A start event enables the fade-in tween and sets the slider to
 * 0; progress events move it. Closing or destroying the scene unsubscribes.
 */
using Engine.Text;
using Engine.Tweens;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Shows the version, and how far the content is loaded.</summary>
public sealed partial class UIAppVerifyingScene : UIScene, IStartupScene
{
    private const int Loading = 1014;

    [Authored] private RichText _textVersion = null!;
    [Authored] private RichText _textLoading = null!;
    [Authored] private Slider _progress = null!;

    /// <summary>Plays when loading begins.</summary>
    public Tweener fadeInTween = null!;

    public override void OnEnterPage(object? t)
    {
        base.OnEnterPage(t);
        AddTaskEventListener();
    }

    public void AddTaskEventListener()
    {
        // Subscribing twice would run each handler twice per event, so an earlier subscription is
        // taken off first; removing one that does not exist does nothing.
        RemoveTaskEventListener();
        LoginTask_CheckDownloadSize.OnLoadAssetBundleStart += OnLoadAssetBundleStart;
        LoginTask_CheckDownloadSize.OnLoadAssetBundleProgress += OnLoadAssetBundleProgress;
        LoginTask_ReadTables.OnReadTablesStart += OnLoadAssetBundleStart;
        LoginTask_ReadTables.OnReadTablesProgress += OnLoadAssetBundleProgress;
    }

    public void RemoveTaskEventListener()
    {
        LoginTask_CheckDownloadSize.OnLoadAssetBundleStart -= OnLoadAssetBundleStart;
        LoginTask_CheckDownloadSize.OnLoadAssetBundleProgress -= OnLoadAssetBundleProgress;
        LoginTask_ReadTables.OnReadTablesStart -= OnLoadAssetBundleStart;
        LoginTask_ReadTables.OnReadTablesProgress -= OnLoadAssetBundleProgress;
    }

    public void OnLoadAssetBundleStart()
    {
        fadeInTween.Enabled = true;
        SetProgressValue(0);
    }

    public void OnLoadAssetBundleProgress(float progress) => SetProgressValue(progress);

    public void SetProgressValue(float value)
    {
        if (_progress == null) return;
        _progress.Owner.SetActive(true);
        _progress.Value = value;
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _textVersion.Text = Global.DataManager.GetAppVersion();
        _textLoading.Text = TextExtension.GetLgoinMessageText(Loading);
        // Hidden until the first start or progress event, when SetProgressValue activates it.
        _progress.Show(false);
        OnEnterPage(null);
    }

    protected override void OnCloseComplete()
    {
        base.OnCloseComplete();
        RemoveTaskEventListener();
    }

    /// <summary>
    /// The events belong to the task classes and can outlive the scene; a handler left on them
    /// would keep this object reachable and still be called.
    /// </summary>
    protected override void OnDestroyed() => RemoveTaskEventListener();
}
