using System.Numerics;
using Engine.Backend;

namespace Engine;

/// <summary>
/// Keys, mouse and touches as they were when the frame began; they stay the same until it ends. Positions are pixels of the
/// picture from its bottom left.
/// </summary>
public static class Input
{
    private const float AxisOfAPixel = 0.05f;

    private static readonly MouseButton[] s_allButtons = Enum.GetValues<MouseButton>();
    private static readonly Key[] s_allKeys = Enum.GetValues<Key>()[1..];
    private static HeldKeys s_buttons = null!;
    private static HeldKeys s_keys = null!;
    private static HeldKeys s_named = null!;
    private static Touch? s_touch;

    public static Vector2 MousePosition { get; private set; }

    /// <summary>Movement since the last frame.</summary>
    public static Vector2 MouseDelta { get; private set; }

    /// <summary>Notches turned since the last frame; away from the player is positive.</summary>
    public static float Wheel { get; private set; }

    /// <summary>True while any key or mouse button is held.</summary>
    public static bool AnyHeld => s_keys.Any || s_buttons.Any;

    /// <summary>The left mouse button counts as a finger, also for one frame after it was let go.</summary>
    public static int TouchCount => s_touch is null ? 0 : 1;

    /// <summary>True while the player writes into a field: named buttons and axes then rest, since their keys are letters.</summary>
    public static bool Writing { get; set; }

    public static Touch GetTouch(int index) =>
        index == 0 && s_touch is { } touch ? touch : throw new ArgumentOutOfRangeException(nameof(index));

    public static bool Held(MouseButton button) => s_buttons.Held((int)button);

    public static bool WentDown(MouseButton button) => s_buttons.WentDown((int)button);

    public static bool WentUp(MouseButton button) => s_buttons.WentUp((int)button);

    public static bool Held(Key key) => s_keys.Held((int)key);

    public static bool WentDown(Key key) => s_keys.WentDown((int)key);

    public static bool WentUp(Key key) => s_keys.WentUp((int)key);

    /// <summary>A named button: "AttackA", "AttackB", "Dodge", "Skill0" to "Skill4".</summary>
    public static bool Held(string button) => s_named.Held(Bindings.ButtonNumber(button));

    public static bool WentDown(string button) => s_named.WentDown(Bindings.ButtonNumber(button));

    public static bool WentUp(string button) => s_named.WentUp(Bindings.ButtonNumber(button));

    /// <summary>"Horizontal" and "Vertical" from −1 to 1, "Wheel" in notches, "Mouse X" and "Mouse Y" by the mouse's movement.</summary>
    public static float GetAxis(string name) => name switch
    {
        "Wheel" => Wheel,
        "Mouse X" => MouseDelta.X * AxisOfAPixel,
        "Mouse Y" => MouseDelta.Y * AxisOfAPixel,
        "Horizontal" => GetAxis(Bindings.Horizontal),
        "Vertical" => GetAxis(Bindings.Vertical),
        _ => throw new ArgumentException($"There is no axis \"{name}\"."),
    };

    internal static void Reset()
    {
        s_buttons = new HeldKeys(s_allButtons.Length);
        s_keys = new HeldKeys(s_allKeys.Length + 1);
        s_named = new HeldKeys(Bindings.Buttons.Length);
        s_touch = null;
        MousePosition = MouseDelta = default;
        Wheel = 0;
        Writing = false;
    }

    internal static void Read(IWindow window)
    {
        ReadMouse(window);
        s_buttons.BeginFrame();
        foreach (var button in s_allButtons) s_buttons.Set((int)button, window.IsDown(button), window.WentDown(button));
        s_keys.BeginFrame();
        foreach (var key in s_allKeys) s_keys.Set((int)key, window.IsDown(key), window.WentDown(key));
        s_named.BeginFrame();
        for (var i = 0; i < Bindings.Buttons.Length; i++) s_named.Set(i, !Writing && AnyHeldOf(Bindings.Buttons[i].Keys), false);
        FollowTouch();
    }

    private static void ReadMouse(IWindow window)
    {
        var pixel = Screen.FromWindow(window.MousePosition);
        var position = new Vector2(pixel.X, Screen.Height - pixel.Y);
        // Where the mouse was before the first frame is unknown.
        MouseDelta = Clock.FrameNumber == 1 ? default : position - MousePosition;
        MousePosition = position;
        Wheel = window.Wheel;
    }

    private static void FollowTouch()
    {
        if (WentDown(MouseButton.Left)) s_touch = new Touch(0, MousePosition, default, TouchPhase.Began);
        else if (WentUp(MouseButton.Left)) s_touch = new Touch(0, MousePosition, MouseDelta, TouchPhase.Ended);
        else if (!Held(MouseButton.Left)) s_touch = null;
        else s_touch = new Touch(0, MousePosition, MouseDelta, MouseDelta == default ? TouchPhase.Stationary : TouchPhase.Moved);
    }

    private static float GetAxis((Key[] Less, Key[] More) axis) =>
        Writing ? 0 : (AnyHeldOf(axis.More) ? 1 : 0) - (AnyHeldOf(axis.Less) ? 1 : 0);

    private static bool AnyHeldOf(Key[] keys)
    {
        foreach (var key in keys)
            if (Held(key)) return true;
        return false;
    }
}
