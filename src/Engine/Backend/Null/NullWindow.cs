/*
 * Stands in for a native window by keeping input in sets and a queue that the caller fills. Press
 * and Release change what is held, and the first Press of a hold also notes that the key or button
 * went down. Present ends the frame: it drops those notes and the wheel, while held keys stay held
 * until Release.
 */
using System.Numerics;

namespace Engine.Backend.Null;

/// <summary>A window that is not there: a size, and the input that a test writes into it.</summary>
public sealed class NullWindow : IWindow
{
    private readonly HashSet<Key> _keys = [];
    private readonly HashSet<Key> _pressedKeys = [];
    private readonly HashSet<MouseButton> _buttons = [];
    private readonly HashSet<MouseButton> _pressedButtons = [];
    private readonly Queue<int> _typed = [];

    public int Width { get; set; } = 1280;

    public int Height { get; set; } = 720;

    public bool Focused { get; set; } = true;

    public bool Minimized { get; set; }

    public bool CloseRequested { get; set; }

    public bool VerticalSync { get; set; }

    public string Title { get; set; } = "";

    /// <summary>Without a window there is no picture to save.</summary>
    public string? Screenshot { set => throw new NotSupportedException("A picture needs a window."); }

    public string Clipboard { get; set; } = "";

    public Vector2 MousePosition { get; set; }

    public float Wheel { get; set; }

    public bool IsDown(MouseButton button) => _buttons.Contains(button);

    public bool IsDown(Key key) => _keys.Contains(key);

    public bool WentDown(MouseButton button) => _pressedButtons.Contains(button);

    public bool WentDown(Key key) => _pressedKeys.Contains(key);

    /// <summary>
    /// Each call takes one character off the queue, so a reader loops until it gets 0.
    /// </summary>
    public int NextTypedCharacter() => _typed.TryDequeue(out var character) ? character : 0;

    public void Press(Key key)
    {
        // Add is false for a key already held, so pressing it twice without Release counts once.
        // Release leaves the note, so a quick tap still shows in WentDown until Present.
        if (_keys.Add(key)) _pressedKeys.Add(key);
    }

    public void Release(Key key) => _keys.Remove(key);

    public void Press(MouseButton button)
    {
        if (_buttons.Add(button)) _pressedButtons.Add(button);
    }

    public void Release(MouseButton button) => _buttons.Remove(button);

    public void Type(string text)
    {
        // Runes keep a surrogate pair together: an emoji is queued as one number, not two.
        foreach (var rune in text.EnumerateRunes()) _typed.Enqueue(rune.Value);
    }

    public void Present(bool mayWait)
    {
        Wheel = 0;
        _pressedKeys.Clear();
        _pressedButtons.Clear();
    }

    public bool Rest(double seconds)
    {
        // Waits the full time, as no picture can finish early; hence false.
        Thread.Sleep(TimeSpan.FromSeconds(seconds));
        return false;
    }

    public void Show() { }

    public void Poll() { }

    public void Dispose() { }
}
