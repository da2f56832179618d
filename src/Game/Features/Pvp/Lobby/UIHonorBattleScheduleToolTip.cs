/*
 * Lists the opening hours of the honor battle in a tooltip. Opening builds one line per schedule
 * entry by copying a template, and closing destroys the copies. While it runs, the list is rebuilt
 * when the server's hour changes.
 */
using Engine.UI;

namespace Game;

/// <summary>When the honor battle is open in the week.</summary>
public sealed partial class UIHonorBattleScheduleToolTip : Component
{
    [Authored] private Transform trTooltip = null!;

    /// <summary>A line, with "textDayofWeek" and "textBattleTime" below it.</summary>
    [Authored] private SceneObject resScheduleObj = null!;

    /// <summary>
    /// Holds the copies and not the template, so that Clear can destroy them all and leave the
    /// template for the next build.
    /// </summary>
    private readonly List<SceneObject> scheduleObjList = [];
    private int targetHour = -1;

    public bool IsOpen { get; private set; }

    public void Open()
    {
        CreateScheduleList();
        Owner.SetActive(true);
        IsOpen = true;
    }

    /// <param name="target">It opens beside this.</param>
    public void Open(SceneObject target)
    {
        Open();
        // Opens first, then moves the tooltip to the target's position.
        trTooltip.Position = target.Transform.Position;
    }

    public void Close()
    {
        Clear();
        Owner.SetActive(false);
        IsOpen = false;
    }

    public void Clear()
    {
        foreach (var line in scheduleObjList) EngineObject.Destroy(line);
        scheduleObjList.Clear();
    }

    protected override void OnLateFrame()
    {
        // Compares the hour alone, so the lines are rebuilt once an hour and not in each frame.
        if (NetworkDevice.Now.Hour != targetHour) CreateScheduleList();
    }

    private void CreateScheduleList()
    {
        Clear();
        // The template stays hidden; that is why each copy is switched on by itself.
        resScheduleObj.SetActive(false);
        foreach (var (days, windows) in PVPHonorGameManager.GetHonorBattleScheduleList())
        {
            var line = resScheduleObj.Copy(resScheduleObj.Transform.Parent);
            line.SetActive(true);
            Write(line, "textDayofWeek", days);
            Write(line, "textBattleTime", windows);
            scheduleObjList.Add(line);
        }
        targetHour = NetworkDevice.Now.Hour;
    }

    private static void Write(SceneObject line, string name, string text)
    {
        // A line without a child of this name, or without a text on it, is left as it is.
        if (line.Transform.FindBelow(name)?.GetComponent<TextGraphic>() is { } label) label.Text = text;
    }
}
