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

    /// <summary>Shows pictures only between two refreshes of the screen, which then sets the pace.</summary>
    bool VerticalSync { set; }

    string Title { set; }

    /// <summary>A file that takes the next picture shown; its ending says the format.</summary>
    string? Screenshot { set; }

    string Clipboard { get; set; }

    /// <summary>Shows what was drawn, forgets the input of this frame and begins to gather that of the next one.</summary>
    /// <param name="mayWait">
    /// Where it is drawn in software that takes a while, and the next frame may begin meanwhile: then <see cref="Rest"/> or <see cref="Show"/> shows it.
    /// </param>
    void Present(bool mayWait);

    /// <summary>Gathers what has happened meanwhile, for a loop that waits.</summary>
    void Poll();

    /// <summary>Waits so many seconds, or until the picture is finished and shown: then true.</summary>
    bool Rest(double seconds);

    /// <summary>Shows the last picture at the latest now: the next one is about to be drawn over it.</summary>
    void Show();

    /// <summary>Pixels from the top left.</summary>
    Vector2 MousePosition { get; }

    /// <summary>Notches since the last frame; away from the player is positive.</summary>
    float Wheel { get; }

    bool IsDown(MouseButton button);

    bool IsDown(Key key);

    /// <summary>True when it went down since the last frame, even if it was let go again.</summary>
    bool WentDown(MouseButton button);

    bool WentDown(Key key);

    /// <summary>The next character typed since the last frame, 0 when there is none left.</summary>
    int NextTypedCharacter();
}
