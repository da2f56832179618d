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

    /// <summary>No button of the world's page stays pressed while a request runs.</summary>
    public void OnNetworkCommunication(bool ison, bool showImage)
    {
        if (ison && !_isnetworkCommunication) Global.UIManager.FindChildHUD<IngameControlWidget>(eHUDName.Controller)?.ReleaseAllButtons();
        _isnetworkCommunication = ison;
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
