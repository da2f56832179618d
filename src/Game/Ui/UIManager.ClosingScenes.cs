using System.Collections;

namespace Game;

public sealed partial class UIManager
{
    private const float FadeSeconds = 0.3f;

    private bool _closeSceneFadeProgress;

    /// <summary>True while the picture darkens before a screen closes.</summary>
    public bool IsCloseSceneFadeProgress => _closeSceneFadeProgress;

    /// <summary>Closes the current screen and shows the one below it, or the world.</summary>
    /// <param name="bBackButton">Without effect.</param>
    /// <param name="isEventEvent">Fades to black first.</param>
    public void CloseScene(bool bBackButton, bool isEventEvent)
    {
        if (!isEventEvent)
        {
            CloseTop();
            Restore();
        }
        else if (!_closeSceneFadeProgress)
        {
            // The back key pressed twice closes one screen.
            Setting.StartRoutine(InternalEventCloseScene());
        }
    }

    /// <summary>Closes all screens, or all windows when no screen is open.</summary>
    public void MoveTopUI()
    {
        if (SceneDatas.Count == 0) CloseWindows();
        while (SceneDatas.Count > 0) CloseScene(false, false);
    }

    /// <summary>Closes screens wherever they stand in the history. What has opened over them stays.</summary>
    internal void CloseScenes(Predicate<UIScene> isMeant)
    {
        foreach (var closing in SceneDatas.Where(data => isMeant(data.SceneWidget)).ToArray())
        {
            if (SceneDatas.TryPeek(out var top) && ReferenceEquals(top, closing))
            {
                CloseScene(false, false);
                continue;
            }
            CloseUI(closing.SceneWidget, true);
            var others = SceneDatas.Where(data => !ReferenceEquals(data, closing)).Reverse().ToArray();
            SceneDatas.Clear();
            foreach (var data in others) SceneDatas.Push(data);
        }
    }

    /// <param name="isDestroy">Closes everything at once and brings neither the world nor its page back.</param>
    /// <param name="keepsQuestions">Even so leaves open what outlives screens.</param>
    public void CloseAllUI(bool isDestroy, bool keepsQuestions = false)
    {
        if (!isDestroy)
        {
            MoveTopUI();
            return;
        }
        foreach (var data in SceneDatas.ToArray()) CloseUI(data.SceneWidget, true);
        foreach (var widget in WidgetDatasInScene.ToArray())
            if (!IsKept(widget)) CloseUI(widget, true);
        WidgetDatasInScene.RemoveAll(widget => !IsKept(widget));
        SceneDatas.Clear();
        _curScene = null;
        PlayInGameBGM();
        Global.TutorialManager.CheckTutorialCondition(eTutorialConditionType.CloseUI, 0, "");

        bool IsKept(UIWidget widget) => keepsQuestions && OutlivesScreens(widget);
    }

    /// <summary>A screen that has closed itself still has its place in the history.</summary>
    private void CloseTop()
    {
        if (SceneDatas.TryPeek(out var top)) _CloseScene(top.SceneWidget, true);
    }

    private void _CloseScene(UIScene scene, bool bStackDelete)
    {
        if (GetUISceneData(scene) is null) return;
        if (bStackDelete) CloseUI(scene, true);
        else if (scene) scene.ForceHide();
        CloseWindows();
        WidgetDatasInScene.RemoveAll(static window => !OutlivesScreens(window));
        if (!bStackDelete) return;

        // What a screen does at its end may have led elsewhere and closed all screens.
        if (SceneDatas.TryPeek(out var top) && ReferenceEquals(top.SceneWidget, scene)) SceneDatas.Pop();
        _curScene = SceneDatas.TryPeek(out var below) ? below.SceneWidget : null;
        if (SceneDatas.Count == 0) PlayInGameBGM();
    }

    private void CloseWindows()
    {
        for (var i = 0; i < WidgetDatasInScene.Count;)
        {
            var count = WidgetDatasInScene.Count;
            if (!OutlivesScreens(WidgetDatasInScene[i])) CloseUI(WidgetDatasInScene[i], true);
            if (WidgetDatasInScene.Count >= count) i++;
        }
    }

    private static bool OutlivesScreens(UIWidget window) => window && window.OutlivesScreens;

    private void Restore()
    {
        if (SceneDatas.Count > 0)
        {
            GetCurScene()?.RestoreFromForceHidden();
            return;
        }
        ShowWorld(true);
        hud?.RestoreFromForceHidden();
        // Drawn in software, a large page has taken more memory than the world does.
        if (DrawQuality.Index == 0) Host.Current.Tidy();
    }

    private IEnumerator InternalEventCloseScene()
    {
        var begin = Clock.UnscaledTime;
        if (SceneDatas.TryPeek(out var closing))
        {
            _closeSceneFadeProgress = true;
            if (_mainWidget) yield return _mainWidget.FadeInternal(1, FadeSeconds, null);
            _closeSceneFadeProgress = false;
        }
        // Another world may have come meanwhile, or somebody speak: what is seen then must stay, and the page over the world hidden.
        SceneDatas.TryPeek(out var top);
        if (ReferenceEquals(top, closing))
        {
            // A reward or news that have come up meanwhile belong to what is seen next.
            var newcomers = WidgetDatasInScene.FindAll(window => window && window.OpenedTime > begin);
            WidgetDatasInScene.RemoveAll(newcomers.Contains);
            CloseScene(false, false);
            WidgetDatasInScene.AddRange(newcomers);
        }
        if (_mainWidget) _mainWidget.FadeOff();
    }
}
