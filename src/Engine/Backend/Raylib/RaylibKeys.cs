/*
 * Translates between the engine's keys and the drawing library's, and sorts the library's keys for
 * text input. The window asks Of for each key that a caller names, and BesideKeypad for each key
 * that the library reports, so both sides meet in the same numbers.
 */
using Raylib_cs;

namespace Engine.Backend.Raylib;

/// <summary>The drawing library's numbers for our keys.</summary>
internal static class RaylibKeys
{
    /// <summary>The keypad's digits and its Enter mean the same as the others.</summary>
    public static KeyboardKey BesideKeypad(KeyboardKey key) => key switch
    {
        >= KeyboardKey.Kp0 and <= KeyboardKey.Kp9 => KeyboardKey.Zero + (key - KeyboardKey.Kp0),
        KeyboardKey.KpEnter => KeyboardKey.Enter,
        _ => key,
    };

    /// <summary>Keys that change a text, or the place in it, without a character.</summary>
    public static bool EditsText(KeyboardKey key) => key is KeyboardKey.Enter or KeyboardKey.Tab or KeyboardKey.Backspace or KeyboardKey.Delete
        or KeyboardKey.Left or KeyboardKey.Right or KeyboardKey.Up or KeyboardKey.Down or KeyboardKey.Home or KeyboardKey.End;

    /// <summary>
    /// The three ranges are mapped by distance from their first key, so letters, digits and
    /// function keys must follow each other without gaps and in the same order in both enums: Key.C
    /// is 2 after Key.A and gives KeyboardKey.A + 2. The rest are matched by name. A key without an
    /// entry gives Null, so a new member of Key needs its own line here.
    /// </summary>
    public static KeyboardKey Of(Key key) => key switch
    {
        >= Key.A and <= Key.Z => KeyboardKey.A + (key - Key.A),
        >= Key.Digit0 and <= Key.Digit9 => KeyboardKey.Zero + (key - Key.Digit0),
        >= Key.F1 and <= Key.F12 => KeyboardKey.F1 + (key - Key.F1),
        Key.Escape => KeyboardKey.Escape,
        Key.Return => KeyboardKey.Enter,
        Key.Tab => KeyboardKey.Tab,
        Key.Space => KeyboardKey.Space,
        Key.Backspace => KeyboardKey.Backspace,
        Key.Delete => KeyboardKey.Delete,
        Key.Insert => KeyboardKey.Insert,
        Key.Home => KeyboardKey.Home,
        Key.End => KeyboardKey.End,
        Key.PageUp => KeyboardKey.PageUp,
        Key.PageDown => KeyboardKey.PageDown,
        Key.Left => KeyboardKey.Left,
        Key.Right => KeyboardKey.Right,
        Key.Up => KeyboardKey.Up,
        Key.Down => KeyboardKey.Down,
        Key.LeftShift => KeyboardKey.LeftShift,
        Key.RightShift => KeyboardKey.RightShift,
        Key.LeftControl => KeyboardKey.LeftControl,
        Key.RightControl => KeyboardKey.RightControl,
        Key.LeftAlt => KeyboardKey.LeftAlt,
        Key.RightAlt => KeyboardKey.RightAlt,
        Key.Minus => KeyboardKey.Minus,
        Key.Equal => KeyboardKey.Equal,
        Key.Comma => KeyboardKey.Comma,
        Key.Period => KeyboardKey.Period,
        Key.Slash => KeyboardKey.Slash,
        Key.Grave => KeyboardKey.Grave,
        _ => KeyboardKey.Null,
    };
}
