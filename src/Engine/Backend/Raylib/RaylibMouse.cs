using System.Collections.Concurrent;
using System.Numerics;
using Lib = Raylib_cs.Raylib;

namespace Engine.Backend.Raylib;

/// <summary>
/// The mouse as frames see it. Each frame gets one press or release, at the place where it happened, and the others wait their turn: so
/// a click counts however quick it was, and wherever the pointer has gone since.
/// </summary>
internal sealed class RaylibMouse
{
    private static readonly MouseButton[] s_buttons = Enum.GetValues<MouseButton>();

    private readonly ConcurrentQueue<ButtonChange> _waiting = new();
    private readonly bool[] _held = new bool[s_buttons.Length];
    private readonly bool _hearsEveryChange;
    private ButtonChange? _change;

    public RaylibMouse() => _hearsEveryChange = X11Buttons.TryListen(_waiting.Enqueue);

    public Vector2 Position => _change?.Position ?? Lib.GetMousePosition();

    public bool IsDown(MouseButton button) => _held[(int)button];

    public bool WentDown(MouseButton button) => _change is { Down: true } change && change.Button == button;

    public void EndFrame() => _change = null;

    /// <summary>Follows each time that the library has gathered its events.</summary>
    public void Gather()
    {
        if (!_hearsEveryChange) AskLibrary();
        if (_change is not null) return;
        if (_waiting.TryDequeue(out var next)) (_change, _held[(int)next.Button]) = (next, next.Down);
        // The library lets go of all buttons when the window loses the keyboard.
        else foreach (var button in s_buttons) _held[(int)button] &= Lib.IsMouseButtonDown((Raylib_cs.MouseButton)button);
    }

    private void AskLibrary()
    {
        foreach (var button in s_buttons)
        {
            bool pressed = Lib.IsMouseButtonPressed((Raylib_cs.MouseButton)button);
            if (pressed || Lib.IsMouseButtonReleased((Raylib_cs.MouseButton)button))
                _waiting.Enqueue(new ButtonChange(button, pressed, Lib.GetMousePosition()));
        }
    }
}
