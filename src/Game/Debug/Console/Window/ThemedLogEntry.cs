/*
 * Draws one log line with its icon, repeat counter and expand button. ThemedLogsContainer takes
 * entries from a pool and calls Initialize each time one gets a new line; afterwards it raises
 * Count for repeats.
 */
using Engine.UI;
using Game;
using RTC.Base;
using Log = RTC.Base.Log;

namespace RTC.UI;

/// <summary>A line of the log, and how often it came.</summary>
public sealed partial class ThemedLogEntry : PoolableGameObject
{
    [Authored] private TextGraphic _title = null!;
    [Authored] private Button _expandButton = null!;
    [Authored] private Image _icon = null!;
    [Authored] private Image _background = null!;
    [Authored] private Image _counterBackground = null!;
    [Authored] private TextGraphic _counterLabel = null!;
    [Authored] private int _maxStackSize = 9;

    private int _count = 1;

    /// <summary>
    /// Null until the first Initialize; the container uses that to tell a fresh entry from a reused
    /// one.
    /// </summary>
    public Log Log { get; private set; } = null!;

    public string Title => Log.Title;

    public string Message => Log.Message;

    public string StackTrace => Log.StackTrace;

    public Sprite? Icon => _icon.Sprite;

    public int MaxStackSize => _maxStackSize;

    public int Count
    {
        get => _count;
        set
        {
            _count = value;
            _counterBackground.Show(value > 1);
            // With a maximum of 9, eight repeats read "8" and nine read "9+"; the container stops
            // counting there.
            _counterLabel.Text = value < _maxStackSize ? $"{value}" : $"{_maxStackSize}+";
            _expandButton.Show(!string.IsNullOrWhiteSpace(Message) || !string.IsNullOrWhiteSpace(StackTrace));
        }
    }

    public Color BackgroundColor
    {
        set => _background.Color = value;
    }

    public void Initialize(Log log, ThemedLogDesign? design, LogWindow details)
    {
        // Must come before Count, whose setter reads Message and StackTrace through it.
        Log = log;
        _title.Text = log.Title;
        _title.Color = design?.TitleColor ?? Color.White;
        if (design?.Icon != null) _icon.Sprite = design.Icon;
        _expandButton.OnClick.Set(() => details.Display(this));
        Count = 1;
    }
}
