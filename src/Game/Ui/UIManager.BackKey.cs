using Engine.UI;

namespace Game;

public sealed partial class UIManager
{
    private const int QuitQuestion = 9000020;

    /// <summary>The second of two quick presses comes sooner than anybody could read what the first has brought up.</summary>
    private const double SecondsToSee = 0.25;

    private double _backKeyTime = double.NegativeInfinity;

    /// <summary>The back key goes down for the second time of two quick ones.</summary>
    private bool _isSecondPress;

    /// <summary>The back key went down. Pressed twice quickly, it closes nothing that has only just come up.</summary>
    public void OnBackKey()
    {
        // It lies over everything, also over what the key would bring up.
        if (Global.ConsoleManager.IsOpen())
        {
            Global.ConsoleManager.Close();
            return;
        }
        var isSecond = Clock.UnscaledTime - _backKeyTime < SecondsToSee;
        if (isSecond && (_enforceTutorial.Live() ?? Question ?? TopWindow ?? GetCurScene()) is { } newest && newest.OpenedTime >= _backKeyTime) return;
        (_backKeyTime, _isSecondPress) = (Clock.UnscaledTime, isSecond);
        OnBackButton();
        _isSecondPress = false;
    }

    /// <summary>
    /// Gives the back key to the topmost of popups, windows and screens that wants it; where nothing is left to close, the player
    /// is asked whether to quit.
    /// </summary>
    public void OnBackButton()
    {
        // Nothing is seen that it could close. Who has hidden the interface brings it back with this key.
        if (IsPowerSaving || uiCamera is { Enabled: false }) return;
        // A film hides the lesson, and is what the key ends.
        if (_enforceTutorial.Live() is { Owner.Active: true } lesson)
        {
            lesson.SetEventBackButton();
            return;
        }
        if (Question is { IsAllowBackButton: true } question)
        {
            if (question.IsCustomBackButtonEvent())
            {
                question.SetEventBackButton();
                return;
            }
        }
        else if (CloseOpenPart())
        {
            return;
        }
        else if (TopWindow is { } window)
        {
            window.SetEventBackButton();
            return;
        }
        GiveBackKeyToScreen();
    }

    /// <summary>A message waits for an answer; others pass by themselves.</summary>
    public bool IsAsking => Question != null || _enforceTutorial is UIForceTutorial { IsAsking: true };

    /// <summary>Whoever has skipped a talk, or closed a window, with two quick presses wants to play on.</summary>
    public void AskToQuit()
    {
        if (!_isSecondPress) OpenMsgPopup(QuitQuestion, null, Host.Current.Quit);
    }

    private UIMsgPopupBase? TopMsgPopup => FindTop(static _ => true);

    /// <summary>The newest message that waits for an answer, also when others that pass by themselves came after it.</summary>
    private UIMsgPopupBase? Question => FindTop(static popup => popup.UIMsgPopupType is EUIMsgPopup.Type_4 or EUIMsgPopup.Type_5 or EUIMsgPopup.Type_6);

    private UIMsgPopupBase? FindTop(Func<UIMsgPopupBase, bool> isMeant)
    {
        for (var i = MsgPopupMap.Count - 1; i >= 0; i--)
            if (MsgPopupMap.GetValueAtIndex(i) is var popup && popup && isMeant(popup)) return popup;
        return null;
    }

    private UIWidget? TopWindow => WidgetDatasInScene.FindLast(static widget => widget && widget.IsAllowBackButton);

    /// <summary>What is open inside of a window or a screen goes first: a list of choices, or a text that Return does not end.</summary>
    private static bool CloseOpenPart()
    {
        if (Scenes.FindComponents<DropDown>().Find(static choice => choice.IsOpen) is { } opened) opened.Close();
        else if (Host.Current.Pointer.Selected is { } selected && selected.GetComponent<InputField>() is { IsEditing: true, ManyLines: true }) Host.Current.Pointer.Selected = null;
        else return false;
        return true;
    }

    private void GiveBackKeyToScreen()
    {
        // While the screen darkens for a boss, and until it is lit again, his film has no page.
        if (GetCurScene() is null or UIIngameScene && Scenes.FindComponent<BossEntrance>())
        {
            Main.Instance.StopCutScene(0);
        }
        else if (Global.IsInGame && SceneDatas.Count == 0)
        {
            // It asks whether to leave, which nobody means who skips a film with two quick presses.
            if (!_isSecondPress && hud is { IsAllowBackButton: true } page) page.SetEventBackButton();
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
