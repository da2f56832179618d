using Engine.UI;

namespace Game;

/// <summary>Lies over everything while a world loads or a server is asked, and keeps touches back.</summary>
public sealed partial class LoadingProgress : Component
{
    public SceneObject LoadingProgressImg = null!;
    public SceneObject NetworkCommunicationImg = null!;

    [Authored] private Image _raycastBlocker = null!;
    private bool _isloadingProgress;
    private bool _isnetworkCommunication;

    public bool IsloadingProgress => _isloadingProgress;

    public bool IsNetworkCommunication => _isnetworkCommunication;

    public void OnLoadingProgress(bool ison)
    {
        _isloadingProgress = ison;
        LoadingProgressImg.Show(ison);
        ActiveCheck();
    }

    /// <summary>No button of the world's page stays pressed while a request runs. Whoever still has his finger on it need not press anew.</summary>
    public void OnNetworkCommunication(bool ison, bool showImage)
    {
        var hasChanged = ison != _isnetworkCommunication;
        _isnetworkCommunication = ison;
        if (hasChanged && Global.UIManager.FindChildHUD<IngameControlWidget>(eHUDName.Controller).Live() is { } controls)
        {
            if (ison) controls.ReleaseAllButtons();
            else controls.TakeUpButton();
        }
        NetworkCommunicationImg.Show(showImage && ison);
        ActiveCheck();
    }

    public void SetRayCastBlock(bool block)
    {
        _raycastBlocker.HitTarget = block;
    }

    public void ActiveCheck() => Owner.SetActive(_isloadingProgress || _isnetworkCommunication);

    protected override void OnCreated() => SetRayCastBlock(true);
}
