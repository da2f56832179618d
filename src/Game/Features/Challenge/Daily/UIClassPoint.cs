/*
 * Shows the progress of an errand and the grade that the time used so far would earn. Set writes
 * the fixed texts and forgets the values shown before, and from then until Close OnLateFrame
 * refreshes the rest. The refresh reads DailyDungeonManager each time but touches the texts and
 * marks only when a value has changed.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>How much of an errand is done, and the grade that it would earn now.</summary>
public sealed partial class UIClassPoint : UIComponent
{
    [Authored] private TextGraphic textClearTitle = null!;
    [Authored] private TextGraphic textClearCount = null!;
    [Authored] private SceneObject[] curClearPointArray = [];
    [Authored] private DailyDungeonClearSlot[] clearPointArray = [];

    private (int Done, int Of) _shown = (-1, -1);

    public bool IsSet { get; private set; }

    public int CurGradeCount { get; private set; }

    public void Set()
    {
        if (DailyDungeonManager.InfoData is not { } kind || DailyDungeonManager.PlayData is null)
        {
            Close();
            return;
        }
        Owner.SetActive(true);
        textClearTitle.SetText(kind.InfoDesc);
        // The first time earns the most: three slots get 3, 2 and 1 points.
        foreach (var (i, slot) in clearPointArray.Index()) slot.Set(kind.CheckClearTime.ElementAtOrDefault(i), clearPointArray.Length - i);
        (IsSet, CurGradeCount, _shown) = (true, -1, (-1, -1));
        // The −1 values set above match no real count or grade, so this call writes both.
        RefreshClassPoint();
    }

    public void Close()
    {
        Owner.SetActive(false);
        (IsSet, CurGradeCount) = (false, 0);
    }

    protected override void OnLateFrame()
    {
        if (IsSet) RefreshClassPoint();
    }

    private static int GetGradeCount()
    {
        var kind = DailyDungeonManager.InfoData;
        // The time used is the last clear time less what is left: with 600 seconds and 250 left,
        // GradeOf is asked about 350.
        return DailyDungeonManager.GradeOf(kind, (kind?.CheckClearTime.LastOrDefault() ?? 0) - (int)DailyDungeonManager.DailyDungeonTimeSpan.TotalSeconds);
    }

    private void RefreshClassPoint()
    {
        var done = (DailyDungeonManager.ObjCurCount, DailyDungeonManager.ObjMaxCount);
        if (_shown != done)
        {
            _shown = done;
            textClearCount.Text = $"{done.ObjCurCount}/{done.ObjMaxCount}";
        }
        var grade = GetGradeCount();
        if (grade == CurGradeCount) return;
        CurGradeCount = grade;
        foreach (var (i, mark) in curClearPointArray.Index()) mark.SetActive(i < grade);
    }
}
