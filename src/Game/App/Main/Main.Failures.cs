using UIExtension;

namespace Game;

public sealed partial class Main
{
    private bool _showExceptionTransitionScenePopup = true;

    /// <summary>True from a fatal condition until the player has been led back to the version check.</summary>
    public bool IsInExceptionTransitionScene { get; private set; }

    /// <summary>
    /// Ends the game after a fatal condition: everything is closed, the player is told why and led back to the version check. While
    /// that goes on, further conditions are ignored.
    /// </summary>
    /// <param name="error">The message that says what happened.</param>
    public void ExceptionTransitionScene(int error, bool isCloseServer)
    {
        // At the version check nothing is connected yet: this is late news of the last session.
        if (IsInExceptionTransitionScene || CurrentScene == nameof(EUIScene.AppVerifying)) return;
        StopShowing();
        IsInExceptionTransitionScene = true;
        if (isCloseServer) CloseAllServer();
        if (!_showExceptionTransitionScenePopup) return;
        Global.UIManager.CloseAllMsgPopups(true);
        Global.UIManager.OpenMsgPopup(9900001, ExceptionTransitionScenePopupCallBack, null, TextExtension.GetMessageText(error));
    }

    /// <summary>Whether the channel can be asked for something. Without a connection to it the game ends.</summary>
    public bool CheckChannel()
    {
        const int LostConnection = 1001;
        if (Level.Instance.Live()?.IsMultiProxySafe() == true) return true;
        ExceptionTransitionScene(LostConnection, true);
        return false;
    }

    /// <summary>Goes to the version check, once the player has read what happened.</summary>
    public void ExceptionTransitionScenePopupCallBack()
    {
        // Requests that ended with the connections have nothing to add.
        Global.UIManager.CloseAllMsgPopups(true);
        Global.UIManager.EndNetworkCommunicationProgress();
        HideLoadingWidget();
        Global.UIManager.SetLoadingProgressRaycastBlock(true);
        IsInExceptionTransitionScene = false;
        OnChangeScene(EUIScene.AppVerifying);
        _showExceptionTransitionScenePopup = true;
    }

    /// <summary>
    /// The next fatal condition shows no popup: the caller tells the player and then calls
    /// <see cref="ExceptionTransitionScenePopupCallBack"/>.
    /// </summary>
    public void SetShowExceptionTransitionScenePopup() => _showExceptionTransitionScenePopup = false;

    /// <summary>Begins the game anew, as after a change of the language.</summary>
    public void Restart()
    {
        StopShowing();
        CloseAllServer();
        ExceptionTransitionScenePopupCallBack();
    }

    private static void StopShowing()
    {
        Global.UIManager.EndNetworkCommunicationProgress();
        HideLoadingWidget();
        Global.UIManager.SetLoadingProgressRaycastBlock(false);
        Global.UIManager.ClosePowerSaveMode();
        Global.UIManager.Destroy(true);
        Global.TutorialManager.UnInitialize();
        // What quests still had to say would lie over the way back.
        Global.QuestManager.Init([]);
        // A screen may have hidden the world.
        if (GameMgr?.CameraMan.Live() is { } cameraMan && cameraMan.Camera.Live() is { } camera) camera.Layers = cameraMan.DefaultCullingMask;
    }

    /// <summary>The connections may be what failed.</summary>
    private static void CloseAllServer()
    {
        try
        {
            Global.NetworkDevice.CloseAllServer();
        }
        catch (Exception error)
        {
            Log.Info($"Closing the connections failed: {error.Message}");
        }
    }
}
