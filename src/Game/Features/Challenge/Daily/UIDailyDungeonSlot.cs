/*
 * Shows one errand row with its open days, and passes a click on only while the errand is open.
 * Set decides IsOpen from the row and the current time, and OnSelectClick later relies on that
 * answer, so a change of day shows only after another Set. The same OpenDay array, indexed by day
 * of the week from Sunday as 0, serves both the check and the schedule text.
 */
using Engine.UI;
using TBL.PveDailyDungeon;
using UIExtension;

namespace Game;

/// <summary>One kind of errand, and its days.</summary>
public sealed partial class UIDailyDungeonSlot : UIComponent
{
    private const int FirstDay = 68300220, Open = 68300227, Always = 924000055, ClosedToday = 19000030;

    [Authored] private TextGraphic textTitle = null!;
    [Authored] private TextGraphic textOpenDaily = null!;
    [Authored] private SceneObject goSelect = null!;
    [Authored] private SceneObject goClose = null!;
    [Authored] private Button btnClick = null!;

    private Action? _onSelect;

    public bool IsOpen { get; private set; }

    public DailyDungeonTotalInfo? tblData { get; private set; }

    /// <summary>Hides without a row.</summary>
    public void Set(DailyDungeonTotalInfo? row, Color openColor, Color closeColor, Action onSelect)
    {
        (tblData, _onSelect) = (row, onSelect);
        Owner.SetActive(row is not null);
        if (row is null) return;
        IsOpen = IsOpenOn(row, NetworkDevice.Now);
        textTitle.SetText(row.Title);
        textOpenDaily.Text = GetScheduleString(row.OpenDay);
        textOpenDaily.Color = IsOpen ? openColor : closeColor;
        btnClick.OnClick.Set(OnSelectClick);
        goClose.SetActive(!IsOpen);
    }

    public void Choose(bool isChosen) => goSelect.SetActive(isChosen);

    public void OnSelectClick()
    {
        // The button stays clickable on closed days, so that a press can tell why nothing opens.
        if (IsOpen) _onSelect?.Invoke();
        else Global.UIManager.OpenMsgPopup(ClosedToday, null, null, textTitle.Text);
    }

    /// <summary>
    /// DayOfWeek counts Sunday as 0 and Saturday as 6. A day beyond the end of a short array counts
    /// as closed.
    /// </summary>
    internal static bool IsOpenOn(DailyDungeonTotalInfo row, DateTime day) => row.OpenDay.ElementAtOrDefault((int)day.DayOfWeek);

    /// <summary>The open days from Monday to Sunday.</summary>
    internal static string GetScheduleString(bool[] openSchedule)
    {
        // The remainder turns 1 to 7 into 1, 2, 3, 4, 5, 6, 0, which puts Sunday last. The same
        // number picks the text: Monday is 68300221, Sunday 68300220.
        string[] days = [.. Enumerable.Range(1, 7).Select(static day => day % 7).Where(day => openSchedule.ElementAtOrDefault(day)).Select(static day => TextExtension.GetText(FirstDay + day))];
        return days.Length switch
        {
            0 => "",
            7 => TextExtension.GetText(Always),
            _ => TextExtension.GetText(Open, string.Join(", ", days)),
        };
    }
}
