using Engine.UI;
using TBL.WorldMap;
using UIExtension;

namespace Game;

/// <summary>Tells when a zone is open: now in one line, and the whole week in a list that unfolds.</summary>
public sealed partial class ExpandMapHours : Component
{
    private const int ClosedText = 54011000;

    [Authored] private TextGraphic _summary = null!;
    [Authored] private Toggle _pullDown = null!;

    /// <summary>Lies behind the unfolded list.</summary>
    [Authored] private Button _close = null!;
    [Authored] private SceneObject _unfolded = null!;

    /// <summary>The first line of the list, of which the others are copies.</summary>
    [Authored] private TextGraphic _line = null!;
    [Authored] private Color entranceOpenColor = Color.FromBytes(0xD7, 0xCC, 0xB7, 0xFF);
    [Authored] private Color entranceCloseColor = Color.FromBytes(0x59, 0x51, 0x46, 0xFF);

    private ZoneScheduler? _schedule;
    private long _minute;

    /// <param name="schedule">None for a zone that is always open.</param>
    public void Show(ZoneScheduler? schedule, DateTime now)
    {
        Owner.SetActive(schedule is not null);
        _schedule = schedule;
        if (schedule is null) return;
        ShowWeek(schedule, now);
        _pullDown.OnValueChanged.Set(isOn => _unfolded.Show(isOn));
        _pullDown.SetForced(false);
        _close.Offer(true, () => _pullDown.IsOn = false);
    }

    /// <summary>It may open or close while somebody waits for that.</summary>
    protected override void OnFrame()
    {
        var now = NetworkDevice.Now;
        if (_schedule is not null && MinuteOf(now) != _minute) ShowWeek(_schedule, now);
    }

    private static long MinuteOf(DateTime time) => time.Ticks / TimeSpan.TicksPerMinute;

    private void ShowWeek(ZoneScheduler schedule, DateTime now)
    {
        _minute = MinuteOf(now);
        _summary.SetText(ClosedText);
        using var lines = new PooledRows<TextGraphic>(_line.Transform.Parent!, _line);
        foreach (var window in OpeningWindow.OfWeek(schedule, now))
        {
            var line = lines.Next();
            (line.Text, line.Color) = (window.Describe(), window.Holds(now) ? entranceOpenColor : entranceCloseColor);
            if (window.Holds(now)) (_summary.Text, _summary.Color) = (line.Text, line.Color);
        }
    }
}
