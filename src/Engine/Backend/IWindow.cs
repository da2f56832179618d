using System.Numerics;

namespace Engine.Backend;

/// <summary>The native window: its size, its wishes, its keys and mouse.</summary>
public interface IWindow : IDisposable
{
    int Width { get; }

    int Height { get; }

    bool Focused { get; }

    bool Minimized { get; }

    /// <summary>True once the player asked the window to close.</summary>
    bool CloseRequested { get; }

    string Title { set; }

    string Clipboard { get; set; }

    /// <summary>Shows what was drawn and reads new input from the system.</summary>
    void Present();

    /// <summary>Pixels from the top left.</summary>
    Vector2 MousePosition { get; }

    /// <summary>Notches since the last frame; away from the player is positive.</summary>
    float Wheel { get; }

    bool IsDown(MouseButton button);

    bool IsDown(Key key);

    /// <summary>The next character typed since the last frame, 0 when there is none left.</summary>
    int NextTypedCharacter();
}
