using Engine.UI;

namespace Game;

/// <summary>Lays out anew what is below it, at a chosen moment after it was asked to.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class RefreshLayout : UIComponent
{
    public RefreshLayoutCondition condition;

    private bool needRefresh;

    public enum RefreshLayoutCondition
    {
        None = 0,
        Start = 1,
        Enable = 2,
        Update = 3,
        LateUpdate = 4,
    }

    public void RebuildLayout(bool Immediate)
    {
        if (Immediate) Rebuild();
        else if (Enabled) needRefresh = true;
        else Enabled = true;
    }

    /// <summary>Carries out what was asked for, if this is its moment.</summary>
    public void RebuildLayout(RefreshLayoutCondition conditionType)
    {
        if (conditionType == condition && needRefresh) Rebuild();
    }

    protected override void OnEnabled()
    {
        needRefresh = true;
        RebuildLayout(RefreshLayoutCondition.Enable);
    }

    protected override void OnStarted() => RebuildLayout(RefreshLayoutCondition.Start);

    protected override void OnFrame() => RebuildLayout(RefreshLayoutCondition.Update);

    protected override void OnLateFrame() => RebuildLayout(RefreshLayoutCondition.LateUpdate);

    private void Rebuild()
    {
        needRefresh = false;
        Host.Current.Layout.Rebuild(Rect);
    }
}
