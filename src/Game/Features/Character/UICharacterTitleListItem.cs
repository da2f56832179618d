/*
 * Fills one row of the title list from its table row and from what the character holds of it.
 * SetData decides by held and isWorn which button is offered, so a title not held has neither. The
 * end is shown as a date for Period titles and as a countdown for Time titles; the countdown
 * reports back through onOver, so that the list can be rebuilt.
 */
using Engine.UI;
using TBL.Title;
using UIExtension;

namespace Game;

/// <summary>A title: what it was given for, what it gives, and until when.</summary>
public sealed partial class UICharacterTitleListItem : UIComponent
{
    private const int UntilText = 54010020, DateText = 54010030, HoursText = 54010050, SecondsText = 54010060, MinutesText = 905000011;

    /// <summary>
    /// Taken off the end before its date is shown: 00:00 on the 5th becomes 23:59:59 on the 4th and
    /// reads as the 4th, while an end at noon keeps its day.
    /// </summary>
    private static readonly TimeSpan s_second = TimeSpan.FromSeconds(1);

    [Authored] private TextGraphic txtTitleName = null!;
    [Authored] private TextGraphic txtTitleDesc = null!;
    [Authored] private TextGraphic txtExpireDate = null!;
    [Authored] private Countdown _timeLeft = null!;
    [Authored] private TextGraphic _gains = null!;
    [Authored] private Button btnApplyTitle = null!;
    [Authored] private Button btnUnapplyTitle = null!;
    [Authored] private SceneObject _notOwned = null!;
    [Authored] private SceneObject titleNoti = null!;
    [Authored] private SceneObject _worn = null!;

    /// <param name="onOver">The title has run out.</param>
    internal void SetData(TitleTable row, HeldTitle? held, bool isWorn, Action<short> wear, Action onOver)
    {
        txtTitleName.Text = held is null ? TextExtension.GetText(row.Title) : row.GetTitleColorName();
        // The description id is looked up among the messages first, and among the ordinary texts
        // only if that gives nothing.
        txtTitleDesc.Text = TextExtension.GetMessageText(row.TitleDescription) is { Length: > 0 } message ? message : TextExtension.GetText(row.TitleDescription);
        _gains.Text = row.GetGains();
        ShowEnd(row, held, onOver);
        _worn.Show(held is not null && isWorn);
        btnApplyTitle.Offer(held is not null && !isWorn, () => wear(row.TitleID));
        // An id of 0 stands for wearing no title.
        btnUnapplyTitle.Offer(held is not null && isWorn, () => wear(0));
        _notOwned.Show(held is null);
        titleNoti.Show(GameNotificationManager.ShowNotification(GameNotificationType.CharacterNoti, row.TitleID, -1));
    }

    /// <summary>What ends at midnight ends on the day before.</summary>
    private void ShowEnd(TitleTable row, HeldTitle? held, Action onOver)
    {
        // At most one of the two displays is on. Both are switched before the early return,
        // because a reused row may still show the end of another title.
        txtExpireDate.Owner.SetActive(held?.End is not null && row.MaintainType == eTitleMaintainType.Period);
        _timeLeft.Owner.SetActive(held?.End is not null && row.MaintainType == eTitleMaintainType.Time);
        if (held?.End is not { } end) return;
        if (row.MaintainType == eTitleMaintainType.Time) _timeLeft.Show(end, new TimeTexts(Hours: HoursText, Minutes: MinutesText, Seconds: SecondsText), onOver);
        else if (end - s_second is var last) txtExpireDate.Text = TextExtension.GetText(UntilText, TextExtension.GetText(DateText, last.Year, last.Month, last.Day));
    }
}
