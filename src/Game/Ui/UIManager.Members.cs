namespace Game;

public sealed partial class UIManager
{
    /// <summary>Handed to the screen that a contents link opens, −1 for none.</summary>
    public int contentsLinkArgument { get; set; } = -1;

    /// <summary>The stick that turns the camera.</summary>
    public CameraTouchControl? uiCameraStick => null;

    public void OnBackButton() => Unbuilt.Tell();

    /// <summary>Shows the popup of a row with its text, and answers its id or −1.</summary>
    public int OpenMsgPopup(int tblIndex, Action? OnBtnLeftClick = null, Action? OnBtnRightClick = null, params object[] argument)
    {
        Unbuilt.Tell();
        return -1;
    }

    public void CloseAllMsgPopups(bool bRightNow) => Unbuilt.Tell();

    public UIWidget? OpenUI(string typeName, bool RightNow)
    {
        Unbuilt.Tell();
        return null;
    }

    public T? OpenUI<T>(bool RightNow) where T : UIWidget => OpenUI(typeof(T).Name, RightNow) as T;

    /// <summary>The first open widget of a class.</summary>
    public T? GetUI<T>() where T : UIWidget => null;

    public UIWidget? OpenUIScene(string typeName, bool statckDelete, Action? UISceneOnOpenDelegate)
    {
        Unbuilt.Tell();
        return null;
    }

    /// <summary>Whether the player may open a screen yet; tells him when not.</summary>
    public bool CheckContents(string contents)
    {
        Unbuilt.Tell();
        return true;
    }

    /// <summary>Closes all screens, or all widgets when no screen is open.</summary>
    public void MoveTopUI() => Unbuilt.Tell();

    public void CloseAllUI(bool isDestroy) => Unbuilt.Tell();

    /// <summary>Clears everything away before another scene.</summary>
    public void Destroy(bool forceEndTutorial_) => Unbuilt.Tell();

    public UIBaseBattlePage? GetHUD() => null;

    public Sprite? GetIconSprite(string spritename, bool pooling)
    {
        Unbuilt.Tell();
        return null;
    }

    /// <summary>Shows or hides the loading screen of a world.</summary>
    public void OnLoadingProgress(bool isActive, eWorldType worldType) => Unbuilt.Tell();

    /// <summary>Keeps the player's input back while a request runs.</summary>
    public void OnNetworkCommunicationProgress(bool isCommunicating, bool showImage) => Unbuilt.Tell();

    public bool IsNetworkCommunicationProgress() => false;

    public void SetLoadingProgressRaycastBlock(bool block) => Unbuilt.Tell();

    public void TogglePowerSavingMode(bool isActive) => Unbuilt.Tell();

    public void ClosePowerSaveMode() => Unbuilt.Tell();

    public void ForceHideEnforceTutorial() => Unbuilt.Tell();

    public void RestoreFromForceHiddenEnforceTutorial() => Unbuilt.Tell();
}
