using Client;
using Engine;
using Engine.Backend;
using Engine.Backend.Null;
using Engine.Backend.Raylib;
using Engine.Text;
using Game;
using ZozivuVIR;

if (args.Contains("--help"))
{
    Console.WriteLine(Options.Usage);
    return 0;
}
if (Options.Read(args, out var trouble) is not { } options)
{
    Console.Error.WriteLine(Options.Usage);
    Console.Error.WriteLine(trouble);
    return 2;
}
if (!options.Headless && !RaylibWindow.HasScreen)
{
    Console.Error.WriteLine("There is no screen on which the game could open its window.");
    return 1;
}
if (options.FindDataTrouble() is { } dataTrouble)
{
    Console.Error.WriteLine(dataTrouble);
    return 1;
}

NativeHeap.Prepare();
using var seat = Seat.Take(options.Data);
// In the order in which they are first needed. Who looks at few pictures needs no even ones, and it is the most that a start costs.
if (!options.Sparing) Precompiler.Start(typeof(Host).Assembly, typeof(Global).Assembly, typeof(Transceiver).Assembly, typeof(TBL.ILoader).Assembly);
if (options.Headless) return Run(new NullWindow(), new NullGraphics());
using var window = new RaylibWindow("Lanternreach", 1280, 720);
using var graphics = new RaylibGraphics(window);
return Run(window, graphics);

int Run(IWindow window, IGraphics graphics)
{
    var sparing = options.Sparing ? new SparingGraphics(graphics) : null;
    var timed = options.Inspect ? new TimedGraphics(sparing ?? graphics) : null;
    var settings = new HostSettings
    {
        AppVersion = options.FindVersion(),
        ContentFolder = options.Content,
        DataFolder = seat.Folder,
        Window = window,
        Graphics = timed ?? sparing ?? graphics,
    };
    using var service = options.Server == null ? new LocalService(options, settings) : null;
    DataManager.FindClientInfoURL = service == null ? () => options.Server : service.FindAddress;
    using var host = new Host(settings);
    host.Tidied += NativeHeap.GiveBack;
    service?.Start(DataManager.FindLanguage([Device.Language]));
    // A player's terminal hears of errors only; the rest stands in the log.
    Log.Output = false;
    using var sound = options.Headless ? null : new RaylibAudio(host.Audio.Voices);
    Logger.Output = static (level, source, text) => WriteLog(level, $"{source}: {text}");
    Log.Info($"Lanternreach {Device.AppVersion} on {Device.SystemName}, {Device.Memory} MB, drawing with {Device.GraphicsDevice}");
    if (timed != null) new Inspector(host, new FrameWatch(host, timed), sparing, Console.In, Console.Out).Start();
    if (!Begin(host, options, seat))
    {
        Log.Error("The game cannot start. The lines above say what is missing.");
        return 1;
    }

    host.Run(options.Frames - 1);
    if (options.Screenshot is { } file) window.Screenshot = file;
    host.Run(1);
    return 0;
}

// The first scene holds what outlives all others; the player sees the one after it.
static bool Begin(Host host, Options options, Seat seat)
{
    // Read beside the first scene, since the second cannot be seen without them.
    Assets.LoadAsync<Texture>("Title/Title");
    Assets.LoadAsync<Font>("UI_New/Fonts/Main");
    Assets.LoadAsync<SpriteAtlas>("UI_New/Atlas/AT_Common");
    Scenes.Load("Start");
    host.Run(1);
    if (Main.Instance == null || Global.Instance is not { ActiveAndEnabled: true }) return false;
    Global.Instance.LocalServer = options.Offline;
    Global.ConsoleManager.IsDeveloper = options.Tools;
    Global.NetworkDevice.Setting.SendsWalletPasswords = options.Wallet;
    var account = Global.LoginManager.LoadDevelopId();
    // Kept from the first sign-in on, whatever language is chosen later.
    if (options.Server == null && account.Length == 0) account = Global.DataManager.Language == DeviceLanguage.Korean ? "여행자" : "traveller";
    // Two windows with one account would throw each other out.
    if (seat.IsNew && account.Length > 0) account += seat.Number;
    Global.NetworkDevice.Account_id = account;
    // A service on this machine answers soon or not at all.
    if (options.Server == null || new Uri(options.Server).IsLoopback) Global.NetworkDevice.Setting.RepeatTimeout = TimeSpan.FromSeconds(15);
    Main.Instance.OnChangeScene(EUIScene.AppVerifying);
    return true;
}

static void WriteLog(LogLevel level, string text)
{
    if (level == LogLevel.Error) Log.Error(text);
    else if (level == LogLevel.Warning) Log.Warning(text);
    else Log.Info(text);
}
