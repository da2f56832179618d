namespace Game;

public sealed partial class UIManager
{
    /// <summary>The ids of the popups that a frame drives, taken beforehand: a popup's end may open and close others.</summary>
    private readonly List<int> _drivenPopups = [];

    private enum Step
    {
        Frame,
        Late,
        Fixed,
    }

    public override void OnUpdate(float deltaTime)
    {
        (_wasWorldUncovered, _wasScreenFree) = (IsWorldUncovered, IsScreenFree);
        Drive(Step.Frame, deltaTime);
    }

    public override void OnLateUpdate(float deltaTime) => Drive(Step.Late, deltaTime);

    public override void OnFixedUpdate(float deltaTime)
    {
        if (_curScene) Drive(Step.Fixed, deltaTime);
    }

    private void Drive(Step step, float deltaTime)
    {
        if (step != Step.Fixed) Drive(_hud, step, deltaTime);
        if (_curScene && GetUISceneData(_curScene) is not null) Drive(_curScene, step, deltaTime);

        // What opens meanwhile has its turn in the same frame.
        for (var i = 0; i < WidgetDatasInScene.Count; i++)
            if (WidgetDatasInScene[i] is var widget && widget && widget.Enabled) Drive(widget, step, deltaTime);

        _drivenPopups.Clear();
        for (var i = 0; i < MsgPopupMap.Count; i++) _drivenPopups.Add(MsgPopupMap.GetKeyAtIndex(i));
        foreach (var id in _drivenPopups)
            if (MsgPopupMap.TryGetValue(id, out var popup)) Drive(popup, step, deltaTime);
        Drive(_enforceTutorial, step, deltaTime);
    }

    /// <summary>A widget that throws must not stop those above it: a message about the fault has to go on working.</summary>
    private static void Drive(UIWidget? widget, Step step, float deltaTime)
    {
        if (widget == null) return;
        try
        {
            switch (step)
            {
                case Step.Frame:
                    widget.FollowDay();
                    widget.OnUpdate(deltaTime);
                    break;
                case Step.Late: widget.OnLateUpdate(deltaTime); break;
                default: widget.OnFixedUpdate(deltaTime); break;
            }
        }
        catch (Exception error)
        {
            Log.Exception(error, widget);
        }
    }
}
