using Engine.UI;

namespace Game;

public sealed partial class UIManager
{
    /// <summary>Opens a new widget of a class; none when there is no such class or the tutorial keeps it shut.</summary>
    /// <param name="RightNow">Skips the state in which the widget moves in.</param>
    public UIWidget? OpenUI(string typeName, bool RightNow)
    {
        if (GetWidgetData(typeName) is not { } data)
        {
            Log.Error($"None WidgetDatas UIName[{typeName}]");
            if (IsStarting) TellLost(typeName);
            return null;
        }
        if (data.GetOrCreateWidget(typeName) is not { } widget)
        {
            TellLost(typeName);
            return null;
        }
        if (widget.Layer != EUILayer.HUD && !Global.TutorialManager.CheckOpenUI(typeName))
        {
            EngineObject.Destroy(widget.Owner);
            return null;
        }
        widget.InitializeWidget();
        Place(widget);
        widget.Owner.SetActive(true);
        widget.OnOpen(RightNow);
        Global.TutorialManager.CheckTutorialCondition(eTutorialConditionType.OpenUI, 0, typeName);
        Global.QuestManager.OnOpened(typeName);
        return widget;
    }

    public T? OpenUI<T>(bool RightNow) where T : UIWidget => OpenUI(typeof(T).Name, RightNow) as T;

    /// <summary>The first open window of a class, or the current screen.</summary>
    public UIWidget? GetUI(string name)
    {
        foreach (var widget in WidgetDatasInScene)
            if (widget && widget.GetType().Name == name) return widget;
        return _curScene && _curScene.GetType().Name == name ? _curScene : null;
    }

    /// <summary>The first open window of a class, or the tutorial that leads by the hand; never a screen.</summary>
    public T? GetUI<T>() where T : UIWidget
    {
        foreach (var widget in WidgetDatasInScene)
            if (widget && widget.GetType() == typeof(T)) return (T)widget;
        return _enforceTutorial && _enforceTutorial.GetType() == typeof(T) ? (T)_enforceTutorial : null;
    }

    /// <summary>What is open already comes to the front: whoever asks for it wants to see it.</summary>
    public T? GetOrOpenWidget<T>() where T : UIWidget
    {
        if (GetUI<T>() is not { } open) return OpenUI<T>(false);
        BringToFront(open);
        return open;
    }

    public bool GetOpenedWidget<T>() where T : UIWidget
    {
        foreach (var widget in WidgetDatasInScene)
            if (widget && widget.GetType() == typeof(T)) return true;
        return false;
    }

    /// <summary>
    /// Asks a widget to close; one that has closed already is destroyed. The widget itself asks the second time, so that it may take
    /// its time in between.
    /// </summary>
    public void CloseUI(UIWidget? widget, bool rightNow)
    {
        if (widget == null) return;
        switch (widget.OpenState)
        {
            case EUIOpenState.None: Log.Warning($"{widget} OpenState가 None이므로 CloseUI를 수행 할수 없음."); break;
            case EUIOpenState.Closed: Remove(widget); break;
            default: widget.OnClose(rightNow); break;
        }
    }

    /// <param name="isRemoveStack">Without effect: only closing screens changes the history.</param>
    public void CloseUI<T>(bool RightNow, bool isRemoveStack = false) where T : UIWidget
    {
        if (GetUI<T>() is { } widget) CloseUI(widget, RightNow);
    }

    /// <summary>Whether another panel has opened over one at the left edge. Of a wider one a strip would stand out, which could be pressed, but not be read.</summary>
    internal bool IsCoveredAtLeft(UIWidget panel) => panel.StandsAtLeft && WidgetDatasInScene.FindLast(static open => open && open.StandsAtLeft) != panel;

    internal void BringToFront(UIWidget open)
    {
        if (WidgetDatasInScene.LastOrDefault() != open && WidgetDatasInScene.Remove(open)) Place(open);
    }

    private void Place(UIWidget widget)
    {
        var layer = widget.OutlivesScreens ? EUILayer.Notices : StandsWithWindows(widget) ? EUILayer.Popup : widget.Layer;
        if (_mainWidget.Live()?.GetParentLayer(layer) is not { } panel) return;
        if (widget.Layer is EUILayer.Widgets or EUILayer.Popup) WidgetDatasInScene.Add(widget);
        if (widget.Layer == EUILayer.Tutorial) _enforceTutorial = widget;
        panel.AddStretched(widget.Rect);
        // Whatever opens later would hide it, but messages may.
        if (widget.OutlivesScreens) widget.Transform.SetAsFirstSibling();
        else widget.Transform.SetAsLastSibling();
    }

    /// <summary>What a window explains or shows would lie hidden behind it on the panel below, and so would what that shows in turn.</summary>
    private bool StandsWithWindows(UIWidget widget) => widget.Layer == EUILayer.Widgets && _mainWidget.Live()?.GetParentLayer(EUILayer.Popup) is { } windows
        && WidgetDatasInScene.Exists(open => open && open.Transform.Parent == windows);

    private void Remove(UIWidget widget)
    {
        widget.OpenState = EUIOpenState.None;
        WidgetDatasInScene.Remove(widget);
        // The next lesson may lie there already.
        if (widget == _enforceTutorial) _enforceTutorial = null;
        EngineObject.Destroy(widget.Owner);
        Global.TutorialManager.CheckTutorialCondition(eTutorialConditionType.CloseUI, 0, widget.GetType().Name);
    }
}
