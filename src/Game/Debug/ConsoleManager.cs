using MultiGame;
using RTC.Converter;
using RTC.Core;
using RTC.Core.Extension;
using RTC.Interface;
using RTC.UI;

namespace Game;

/// <summary>The developers' console: game masters open it with the key left of 1, and who started the program with --tools.</summary>
public sealed partial class ConsoleManager : GlobalManager
{
    private const Key ToggleKey = Key.Grave;

    private ConsoleWindow? _window;

    /// <summary>Somebody who may use the tools has played since the program started, or since they were taken away.</summary>
    private bool _wasAllowed;

    /// <summary>The command line asks for the developers' tools. What they want of a server is still the server's decision.</summary>
    public bool IsDeveloper { get; set; }

    public bool IsAllowed => IsDeveloper || IsGameMaster;

    /// <summary>Whoever is faster than the others has an advantage, so only game masters may hurry, and who plays alone.</summary>
    public static bool MayHurry => IsGameMaster || Global.Instance is { LocalServer: true };

    private static bool IsGameMaster => OwnPlayer.Current is { _peerInfo: NetPlayer { gm_level: > 0 } };

    public override void OnAppStart(ManagerSetting? managerSetting)
    {
        base.OnAppStart(managerSetting);
        CreateRootObject("ConsoleManager");
        var console = RTConsole.Instance;
        AddTypeConverter(new Vector3Converter());
        AddTypeConverter(new Vector2Converter());
        ITypeConverter[] listed = [new IntConverter(), new FloatConverter(), new DoubleConverter(), new CharConverter(), new StringConverter()];
        foreach (var element in listed) console.AddType(new ListConverter(element));
        console.HandleExceptions = true;
        console.Types = new ConsoleCommandsProvider();
    }

    public override void OnAppEnd() => DestroyRootObject();

    public override void OnUpdate(float deltaTime)
    {
        if (!Global.IsInGame) return;
        if (IsAllowed)
        {
            _wasAllowed = true;
            // It notes what commands answer that are typed into the chat, too.
            if (_window == null) MakeWindow();
            // In a chat line the key is a letter.
            if (Input.WentDown(ToggleKey) && (IsOpen() || !Input.Writing)) Toggle();
        }
        else if (_wasAllowed && OwnPlayer.Current is not null) TakeAway();
    }

    public override void OnLevelEnd()
    {
        if (_window.Live() is { } window) EngineObject.Destroy(window.Owner);
        _window = null;
    }

    /// <summary>A player follows a game master in the same program: nothing of what was switched on is left to him.</summary>
    private void TakeAway()
    {
        _wasAllowed = false;
        Close();
        Global.LogManager.Show(false);
        Clock.TimeScale = 1;
    }

    /// <summary>Lets commands take such values, alone and several of them.</summary>
    public void AddTypeConverter(ITypeConverter type)
    {
        RTConsole.Instance.AddType(type);
        RTConsole.Instance.AddType(new ArrayConverter(type));
        RTConsole.Instance.AddType(new ListConverter(type));
    }

    public bool IsOpen() => _window.Live()?.IsOpen ?? false;

    public void Close() => _window.Live()?.Close();

    public void Toggle() => _window.Live()?.Toggle();

    /// <summary>Hidden, and only for who may use it: players never have it.</summary>
    private void MakeWindow()
    {
        _window = Assets.Load<ConsoleWindow>("UI/Widgets/Console")?.Copy(RootObject!.Transform);
        Close();
    }
}
