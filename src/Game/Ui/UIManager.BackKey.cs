namespace Game;

public sealed partial class UIManager
{
    private const int QuitQuestion = 9000020;

    /// <summary>
    /// Gives the back key to the topmost of popups, windows and screens that wants it; where nothing is left to close, the player
    /// is asked whether to quit.
    /// </summary>
    public void OnBackButton()
    {
        if (IsPowerSaving)
        {
            ClosePowerSaveMode();
            return;
        }
        if (_enforceTutorial)
        {
            _enforceTutorial.SetEventBackButton();
            return;
        }
        if (TopMsgPopup is { IsAllowBackButton: true } popup && IsAsking)
        {
            if (popup.IsCustomBackButtonEvent())
            {
                popup.SetEventBackButton();
                return;
            }
        }
        else if (TopWindow is { } window)
        {
            window.SetEventBackButton();
            return;
        }
        GiveBackKeyToScreen();
    }

    /// <summary>A message waits for an answer; others pass by themselves.</summary>
    public bool IsAsking => TopMsgPopup is { UIMsgPopupType: EUIMsgPopup.Type_4 or EUIMsgPopup.Type_5 or EUIMsgPopup.Type_6 };

    public void AskToQuit() => OpenMsgPopup(QuitQuestion, null, Host.Current.Quit);

    private UIMsgPopupBase? TopMsgPopup
    {
        get
        {
            for (var i = MsgPopupMap.Count - 1; i >= 0; i--)
                if (MsgPopupMap.GetValueAtIndex(i) is var popup && popup) return popup;
            return null;
        }
    }

    private UIWidget? TopWindow => WidgetDatasInScene.FindLast(static widget => widget && widget.IsAllowBackButton);

    private void GiveBackKeyToScreen()
    {
        if (Global.IsInGame && SceneDatas.Count == 0)
        {
            if (hud is { IsAllowBackButton: true } page) page.SetEventBackButton();
        }
        else if (!Global.IsInGame && SceneDatas.Count == 1)
        {
            if (_curScene is not IStartupScene) AskToQuit();
        }
        else if (GetCurScene() is { IsAllowBackButton: true } scene)
        {
            scene.SetEventBackButton();
        }
    }
}
