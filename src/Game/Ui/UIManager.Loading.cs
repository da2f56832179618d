using System.Numerics;
using Engine.UI;

namespace Game;

public sealed partial class UIManager
{
    private LoadingWidget? _loadingwidget;
    private LoadingProgress? _loadingProgress;
    private bool IsLoadingProgressActive;
    private bool _isCommunicating;

    /// <summary>Each keeps the player's input back until it lets go.</summary>
    private readonly HashSet<object> _requests = [];

    /// <summary>Shows or hides the loading screen of a kind of world.</summary>
    public void OnLoadingProgress(bool isActive, eWorldType worldType)
    {
        IsLoadingProgressActive = isActive;
        if (isActive)
        {
            GetLoadingScreen()?.Show(worldType);
            if (_loadingProgress == null) _loadingProgress = MakeLoadingProgress(RootObject!.Transform);
        }
        else if (_loadingwidget)
        {
            _loadingwidget.Hide();
        }
        if (_loadingProgress) _loadingProgress.OnLoadingProgress(isActive);
    }

    public bool IsLoadingProgress() => IsLoadingProgressActive;

    /// <summary>
    /// Keeps the player's input back, or no longer. This is one flag for all who use it; requests hold the input each for itself, by a
    /// <see cref="NetworkCommunicationWidgetHelper"/>.
    /// </summary>
    /// <param name="showImage">Shows the player that the game waits.</param>
    public void OnNetworkCommunicationProgress(bool isCommunicating, bool showImage)
    {
        _isCommunicating = isCommunicating;
        ShowNetworkProgress(showImage);
    }

    /// <summary>Gives the player his input back, whatever is still under way.</summary>
    public void EndNetworkCommunicationProgress()
    {
        _requests.Clear();
        OnNetworkCommunicationProgress(false, true);
    }

    public void SetLoadingProgressRaycastBlock(bool block) => GetNetworkProgress()?.SetRayCastBlock(block);

    public bool IsNetworkCommunicationProgress() => _loadingProgress && _loadingProgress.IsNetworkCommunication;

    public bool IsNetworkCommunication() => IsNetworkCommunicationProgress();

    public bool IsLoadingProgressRaycastBlock() => _loadingProgress && _loadingProgress.IsloadingProgress;

    internal void HoldInput(object request)
    {
        if (_requests.Add(request)) ShowNetworkProgress(true);
    }

    internal void LetGoOfInput(object request)
    {
        if (!_requests.Remove(request)) return;
        ShowNetworkProgress(true);
        // A double click would otherwise buy twice, decline the next one in the list, or be told that it failed.
        Host.Current.Pointer.SettleClick();
    }

    private void ShowNetworkProgress(bool showImage) =>
        GetNetworkProgress()?.OnNetworkCommunication(_isCommunicating || _requests.Count > 0, showImage);

    private LoadingWidget? GetLoadingScreen()
    {
        if (_loadingwidget == null && LoadAsset<SceneObject>(Setting.loadingWidgetAssetPath, isBuiltIn: false) is { } template)
            _loadingwidget = template.Copy(RootObject!.Transform).GetComponent<LoadingWidget>();
        return _loadingwidget.Live();
    }

    /// <summary>The first request makes the indicator part of the canvas.</summary>
    private LoadingProgress? GetNetworkProgress()
    {
        if (_loadingProgress || _mainWidget == null) return _loadingProgress.Live();
        _loadingProgress = MakeLoadingProgress(_mainWidget.canvasRect);
        if (_loadingProgress && _loadingProgress.Transform is Rect rect) rect.Stretch();
        return _loadingProgress.Live();
    }

    private LoadingProgress? MakeLoadingProgress(Transform parent)
    {
        var template = Setting.LoadingProgress.Live() ?? Assets.Load<SceneObject>("UI_New/Widgets/LoadingProgress");
        if (template == null) return null;
        var progress = template.Copy(parent);
        progress.Transform.SetLocal(Vector3.Zero, Quaternion.Identity, Vector3.One);
        progress.SetActive(false);
        return progress.GetComponent<LoadingProgress>();
    }
}
