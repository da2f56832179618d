namespace Game;

/// <summary>Plays any film, as quests do, and tells when it is over.</summary>
public sealed partial class UIVideoScene : UIFilmScene
{
    private Action? _closeCallback;

    /// <param name="onCloseCallback">Called when the film has ended, was skipped or is missing, unless its owner is gone by then.</param>
    public void PlayVideo(string videoPath, Action? onCloseCallback)
    {
        _closeCallback = onCloseCallback;
        Play(Global.ResourceManager.LoadAsset<VideoClip>(videoPath, false));
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        Global.UIManager.GetHUD().Live()?.ForceHide();
        Global.UIManager.ForceHideEnforceTutorial();
        // This screen is not in the history yet, so it stays.
        Global.UIManager.MoveTopUI();
    }

    protected override void OnCloseComplete()
    {
        base.OnCloseComplete();
        Global.UIManager.GetHUD().Live()?.RestoreFromForceHidden();
        Global.UIManager.RestoreFromForceHiddenEnforceTutorial();
        _closeCallback.SafeDispatch();
    }
}
