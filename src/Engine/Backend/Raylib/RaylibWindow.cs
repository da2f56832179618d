/*
 * Opens the game's window, shows finished frames and gathers input. Poll collects what the library
 * reports into sets and queues, which the properties and WentDown answer from. Present shows or
 * holds back the frame, clears the presses and wheel of the old frame, and polls for the next one.
 * A held picture is shown by Rest or Show, which must happen before the next Present, as that
 * overwrites the mark. Editing keys take a detour through _composition, which decides when they
 * count.
 */
using System.Numerics;
using Raylib_cs;
using Lib = Raylib_cs.Raylib;

namespace Engine.Backend.Raylib;

/// <summary>The window as the drawing library opens it. F11, or Enter with Alt, has it fill the screen and gives its old size back.</summary>
public sealed class RaylibWindow : IWindow
{
    /// <summary>
    /// Keys that went down since the last Present, already moved from keypad to main keys.
    /// </summary>
    private readonly HashSet<KeyboardKey> _pressedKeys = [];
    private readonly RaylibMouse _mouse;
    private readonly Queue<int> _typed = [];
    /// <summary>
    /// Keys set aside during a poll until its characters have been read.
    /// </summary>
    private readonly List<KeyboardKey> _editingKeys = [];
    private readonly Composition _composition = new();
    private readonly bool _drawsInSoftware;
    private bool _verticalSync;

    /// <summary>The driver's mark behind a picture that is not shown yet, else 0.</summary>
    private nint _unshown;

    private bool _wasWriting;

    public RaylibWindow(string title, int width, int height)
    {
        Lib.SetTraceLogLevel(TraceLogLevel.Warning);
        // The library reads these flags when it opens the window, so they must be set before
        // InitWindow.
        Lib.SetConfigFlags(ConfigFlags.ResizableWindow);
        Lib.InitWindow(width, height, title);
        // The library reports failure only through this question and does not throw.
        if (!Lib.IsWindowReady()) throw new InvalidOperationException("No window could be opened: is there a screen, and a graphics driver for it?");
        FitIntoScreen(width, height);
        // Escape is the game's back key.
        Lib.SetExitKey(KeyboardKey.Null);
        _mouse = new RaylibMouse();
        _drawsInSoftware = Driver.DrawsInSoftware;
    }

    /// <summary>To be asked first: the drawing library breaks down without a screen.</summary>
    public static bool HasScreen => X11Display.IsThere();

    public int Width => Lib.GetScreenWidth();

    public int Height => Lib.GetScreenHeight();

    public bool Focused => Lib.IsWindowFocused();

    public bool Minimized => Lib.IsWindowMinimized();

    /// <summary>
    /// Stays true once set, as Poll only ever adds to it.
    /// </summary>
    public bool CloseRequested { get; private set; }

    public string Title { set => Lib.SetWindowTitle(value); }

    public string Clipboard
    {
        get => Lib.GetClipboardText_();
        set => Lib.SetClipboardText(value);
    }

    public bool VerticalSync
    {
        get => _verticalSync;
        set
        {
            if (_verticalSync == value) return;
            _verticalSync = value;
            if (value) Lib.SetWindowState(ConfigFlags.VSyncHint);
            else Lib.ClearWindowState(ConfigFlags.VSyncHint);
        }
    }

    public Vector2 MousePosition => _mouse.Position;

    public float Wheel { get; private set; }

    public bool IsDown(Engine.MouseButton button) => _mouse.IsDown(button);

    public bool IsDown(Key key) => Lib.IsKeyDown(RaylibKeys.Of(key)) && !_composition.Hides(RaylibKeys.Of(key));

    public bool WentDown(Engine.MouseButton button) => _mouse.WentDown(button);

    public bool WentDown(Key key) => _pressedKeys.Contains(RaylibKeys.Of(key));

    /// <summary>
    /// Gives one character for each call, and 0 when none waits. Present does not empty the queue,
    /// so unread characters last into later frames.
    /// </summary>
    public int NextTypedCharacter() => _typed.TryDequeue(out var character) ? character : 0;

    public string? Screenshot { get; set; }

    public void Present(bool mayWait)
    {
        // The frame must be read before the swap, after which the back buffer's content is no
        // longer certain.
        if (Screenshot != null) SaveFrame(Screenshot);
        Screenshot = null;
        // The swap is put off only when the caller allows it, the driver draws in software and
        // vertical sync is off. A mark of 0 means that the picture is shown at once.
        _unshown = mayWait && _drawsInSoftware && !_verticalSync ? Driver.Mark() : 0;
        if (_unshown == 0) Lib.SwapScreenBuffer();
        Wheel = 0;
        _pressedKeys.Clear();
        _mouse.EndFrame();
        // Comes after the clearing, so that what it gathers belongs to the next frame.
        Poll();
    }

    /// <summary>
    /// Returns true when the time went into waiting for a held picture, which may end early, and
    /// false after a plain sleep.
    /// </summary>
    public bool Rest(double seconds)
    {
        if (_unshown == 0)
        {
            // Rounded up to whole milliseconds: 0.0041 seconds sleep for 5.
            Thread.Sleep((int)Math.Ceiling(seconds * 1000));
            return false;
        }
        if (Driver.Await(_unshown, seconds)) Show();
        return true;
    }

    public void Show()
    {
        // Makes a second call harmless, for example after Rest has shown the picture.
        if (_unshown == 0) return;
        Driver.Forget(_unshown);
        _unshown = 0;
        Lib.SwapScreenBuffer();
    }

    public void Poll()
    {
        // The library forgets with each call what it reported after the one before.
        Lib.PollInputEvents();
        CloseRequested |= Lib.WindowShouldClose();
        // Added up, because Poll may run several times before a frame ends.
        Wheel += Lib.GetMouseWheelMove();
        _mouse.Gather();
        for (var key = (KeyboardKey)Lib.GetKeyPressed(); key != 0; key = (KeyboardKey)Lib.GetKeyPressed())
        {
            // Keys for the full screen stop here and never count as pressed in the game.
            if (IsForFullScreen(key)) Lib.ToggleBorderlessWindowed();
            else Press(RaylibKeys.BesideKeypad(key));
        }
        for (var character = Lib.GetCharPressed(); character != 0; character = Lib.GetCharPressed())
        {
            _typed.Enqueue(character);
            _composition.Type(character);
        }
        // Must follow the loop above, so that the composition knows the characters before it
        // judges the keys.
        PassEditingKeys();
    }

    public void Dispose() => Lib.CloseWindow();

    private static void FitIntoScreen(int width, int height)
    {
        var screen = Lib.GetCurrentMonitor();
        var (widest, highest) = (Lib.GetMonitorWidth(screen), Lib.GetMonitorHeight(screen));
        if (width <= widest && height <= highest) return;
        // Each side is cut on its own: 1920 by 600 on a screen of 1366 by 768 becomes 1366 by 600.
        Lib.SetWindowSize(Math.Min(width, widest), Math.Min(height, highest));
        Lib.SetWindowPosition(0, 0);
    }

    private void Press(KeyboardKey key)
    {
        // Return may also begin a text, into which nothing from before belongs.
        if (key == KeyboardKey.Enter || Input.Writing && RaylibKeys.EditsText(key))
        {
            _editingKeys.Add(key);
            return;
        }
        _pressedKeys.Add(key);
        // Only letters without Control are announced to the composition, since with Control they
        // are commands and type nothing.
        if (key is >= KeyboardKey.A and <= KeyboardKey.Z && !Lib.IsKeyDown(KeyboardKey.LeftControl) && !Lib.IsKeyDown(KeyboardKey.RightControl)) _composition.Press();
    }

    /// <summary>What a player has typed before a key reaches the text before it, too.</summary>
    private void PassEditingKeys()
    {
        // Begin is called only on the change into writing, not on each poll while it lasts.
        if (Input.Writing && !_wasWriting) _composition.Begin();
        _wasWriting = Input.Writing;
        if (!Lib.IsKeyDown(KeyboardKey.Backspace)) _composition.EndErasing();
        foreach (var key in _editingKeys)
            if (_composition.Passes(key, Lib.GetTime())) _pressedKeys.Add(key);
        _editingKeys.Clear();
        // A key that was held back can count in a later poll, at most one each time; Null means
        // that none is due.
        if (_composition.TakeLate(Lib.GetTime()) is var late and not KeyboardKey.Null) _pressedKeys.Add(late);
    }

    private static bool IsForFullScreen(KeyboardKey key) =>
        key == KeyboardKey.F11 || key == KeyboardKey.Enter && (Lib.IsKeyDown(KeyboardKey.LeftAlt) || Lib.IsKeyDown(KeyboardKey.RightAlt));

    private static void SaveFrame(string file)
    {
        var picture = Lib.LoadImageFromScreen();
        if (!Lib.ExportImage(picture, file)) Log.Error($"{file} could not be written.");
        // The picture lies in the library's own memory, which the collector does not free.
        Lib.UnloadImage(picture);
    }
}
