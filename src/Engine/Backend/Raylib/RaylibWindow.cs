using System.Numerics;
using Raylib_cs;
using Lib = Raylib_cs.Raylib;

namespace Engine.Backend.Raylib;

/// <summary>The window as the drawing library opens it.</summary>
public sealed class RaylibWindow : IWindow
{
    public RaylibWindow(string title, int width, int height)
    {
        Lib.SetTraceLogLevel(TraceLogLevel.Warning);
        Lib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.Msaa4xHint);
        Lib.InitWindow(width, height, title);
        // Escape is the game's back key.
        Lib.SetExitKey(KeyboardKey.Null);
    }

    public int Width => Lib.GetScreenWidth();

    public int Height => Lib.GetScreenHeight();

    public bool Focused => Lib.IsWindowFocused();

    public bool Minimized => Lib.IsWindowMinimized();

    public bool CloseRequested => Lib.WindowShouldClose();

    public string Title { set => Lib.SetWindowTitle(value); }

    public string Clipboard
    {
        get => Lib.GetClipboardText_();
        set => Lib.SetClipboardText(value);
    }

    public Vector2 MousePosition => Lib.GetMousePosition();

    public float Wheel => Lib.GetMouseWheelMove();

    public bool IsDown(Engine.MouseButton button) => Lib.IsMouseButtonDown((Raylib_cs.MouseButton)button);

    public bool IsDown(Key key) => Lib.IsKeyDown(RaylibKeys.Of(key));

    public int NextTypedCharacter() => Lib.GetCharPressed();

    /// <summary>A file that takes the next frame shown; its ending says the format.</summary>
    public string? Screenshot { get; set; }

    public void Present()
    {
        if (Screenshot != null) SaveFrame(Screenshot);
        Screenshot = null;
        Lib.SwapScreenBuffer();
        Lib.PollInputEvents();
    }

    public void Dispose() => Lib.CloseWindow();

    private static void SaveFrame(string file)
    {
        var picture = Lib.LoadImageFromScreen();
        if (!Lib.ExportImage(picture, file)) Log.Error($"{file} could not be written.");
        Lib.UnloadImage(picture);
    }
}
