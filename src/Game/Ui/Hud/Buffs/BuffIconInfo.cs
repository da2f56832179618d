/*
 * Fills one buff icon from any of three sources and keeps the text and end time for its tooltip.
 * Each Init calls Show and then Explain, and the order matters: Show switches the blinking off,
 * while Explain may start it at once. A click opens the tooltip, whose update callback rewrites
 * the remaining time as the seconds change.
 */
using DB.account;
using Engine.Tweens;
using Engine.UI;
using TBL.Buff;
using TBL.EventBuffOperation;
using UIExtension;

namespace Game;

/// <summary>
/// The icon of a buff, of a group that acts as one, or of what all players enjoy just now. It blinks before the end, and a click explains it.
/// </summary>
public partial class BuffIconInfo : UIComponent, IPointerClick
{
    /// <summary>Seconds before the end from which on it blinks.</summary>
    private const float Blinking = 5;
    private const float TooltipSeconds = 2;

    [Authored] private Image buffIcon = null!;
    [Authored] private TextGraphic buffStackCountText = null!;

    /// <summary>The blinking.</summary>
    [Authored] private TweenAlpha buffTweenAlpha = null!;
    [Authored] private CanvasGroup canvasGroup = null!;

    private string _title = "";
    private string _desc = "";
    private DateTime _endTime;
    private bool _tellsTime;
    /// <summary>
    /// The second last written to the tooltip, which spares rewriting the same text on each update.
    /// </summary>
    private int _toldSecond;

    public void Init(BuffInfo key, Buff value)
    {
        Show(key.buffIcon, value.stackCount);
        Explain(key.buffName, BuffTexts.Describe(key), key.endTime, !key.isInfinite);
    }

    public void Init(int buffGroupId, BuffInfo key, Buff value)
    {
        // An unknown group leaves the icon with all it showed before.
        if (!BuffGroupInfo.Map_.TryGetValue(buffGroupId, out var group)) return;
        Show(Global.UIManager.GetIconSprite(group.GroupIcon, true), 1);
        Explain(TextExtension.GetText(group.GroupName), TextExtension.GetText(group.GroupDescription), key.endTime, !key.isInfinite);
    }

    public void Init(t_global_buff_system globalBuffInfo)
    {
        if (!EventBuff.Map_.TryGetValue(globalBuffInfo.global_buff_type_id, out var row)) return;
        Show(Global.UIManager.GetIconSprite(row.EventBuffIconpath, true), 1);
        Explain(globalBuffInfo.global_buff_name, globalBuffInfo.description_text, globalBuffInfo.global_buff_end_time, tellsTime: true);
    }

    /// <summary>Begins to blink.</summary>
    public void OnTweenAlpha() => buffTweenAlpha.Play();

    public void OnPointerClick(PointerEvent eventData)
    {
        // Seconds left are never counted below 0, so -1 makes the first update write the time.
        _toldSecond = -1;
        Global.UIManager.OpenBaseTooltip(Rect.Position, _title, _desc, TooltipSeconds, _tellsTime ? OnTooltipUpdate : null);
    }

    /// <summary>Keeps the time in the open tooltip up to date.</summary>
    public void OnTooltipUpdate(UITooltipWidget tooltip)
    {
        var left = _endTime - NetworkDevice.Now;
        // Fractions are cut off, so 4.9 seconds count as 4, and a time that has passed counts as
        // 0.
        var second = Math.Max(0, (int)left.TotalSeconds);
        if (second == _toldSecond) return;
        _toldSecond = second;
        tooltip.UpdateTooltipText($"{_title} ({BuffTexts.TimeLeft(left)})", _desc, Rect.Position);
    }

    private void Show(Sprite? icon, int stacks)
    {
        buffIcon.Sprite = icon;
        buffIcon.Color = buffIcon.Color.WithAlpha(1);
        // The same icon can be filled again, so blinking and faded colour of the buff before must
        // not carry over.
        buffTweenAlpha.Enabled = false;
        buffStackCountText.Owner.SetActive(stacks > 1);
        if (stacks > 1) buffStackCountText.Text = NumberTexts.Of(stacks);
    }

    private void Explain(string title, string desc, DateTime endTime, bool tellsTime)
    {
        // Drops a blink still scheduled for the previous buff, which would otherwise start during
        // this one.
        CancelCalls();
        (_title, _desc, _endTime, _tellsTime) = (title, desc, endTime, tellsTime);
        canvasGroup.Alpha = 1;
        // A buff without an end neither blinks nor schedules a call.
        if (!tellsTime) return;
        var left = (float)(endTime - NetworkDevice.Now).TotalSeconds;
        // With 12 seconds left the blinking is called after 7; with 3 left it starts now, as the
        // delay would be negative.
        if (left < Blinking) OnTweenAlpha();
        else CallLater(nameof(OnTweenAlpha), left - Blinking);
    }
}
