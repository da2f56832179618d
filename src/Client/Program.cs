using Client;
using Engine;
using Engine.Backend;
using Engine.Backend.Null;
using Engine.Backend.Raylib;
using ZozivuVIR;

if (Options.Read(args) is not { } options)
{
    Console.Error.WriteLine(Options.Usage);
    return args is ["--help"] ? 0 : 2;
}

if (options.Headless)
{
    Run(new NullWindow(), new NullGraphics());
    return 0;
}
using var window = new RaylibWindow("Lanternreach", 1280, 720);
using var graphics = new RaylibGraphics(window);
Run(window, graphics);
return 0;

void Run(IWindow window, IGraphics graphics)
{
    using var host = new Host(new HostSettings
    {
        ContentFolder = options.Content,
        DataFolder = options.Data,
        Window = window,
        Graphics = graphics,
    });
    Logger.Output = static (level, source, text) => WriteLog(level, $"{source}: {text}");
    Log.Info($"Lanternreach {Device.AppVersion} on {Device.SystemName}, {Device.Memory} MB, drawing with {Device.GraphicsDevice}");
    if (options.Inspect) new Inspector(host, Console.In, Console.Out).Start();
    TitleScene.Show();

    host.Run(options.Frames - 1);
    if (options.Screenshot is { } file) window.Screenshot = file;
    host.Run(1);
}

static void WriteLog(LogLevel level, string text)
{
    if (level == LogLevel.Error) Log.Error(text);
    else if (level == LogLevel.Warning) Log.Warning(text);
    else Log.Info(text);
}
