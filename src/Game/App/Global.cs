using System.Globalization;

namespace Game;

/// <summary>
/// The root object: one lives for the whole run. It starts the managers in a fixed order, gives access to them and hands on the
/// frame, focus, pause, quitting and the beginning and end of levels.
/// </summary>
public sealed partial class Global : SingletonComponent<Global>
{
    /// <summary>An object of this name only shows the settings to those who author them.</summary>
    private const string AuthoringName = "EditorGlobal";

    public bool UseCustomRandomSeed;
    public int CustomRandomSeed;

    /// <summary>Scene changes only clear the world and load nothing.</summary>
    public bool OnlyIngameTestMode;

    /// <summary>The client's own offline servers answer instead of a service.</summary>
    public bool LocalServer;
    public bool SafeAreaEditorMode;
    public bool UseDebugLog;

    /// <summary>0 to 2 forces the effect level of every character; a negative value leaves it to the option.</summary>
    public int FixedParticleLOD = -1;

    /// <summary>The player's option for effects, 0 to 2.</summary>
    public int ParticleLOD;

    public static SceneObject SceneObject => Instance.Owner;

    public static Thread? MainThread { get; private set; }

    public static bool IsMainThread => Thread.CurrentThread == MainThread;

    /// <summary>True while a level is played; managers that end it still see it so.</summary>
    public static bool IsInGame { get; set; }

    /// <summary>True while one scene gives way to another.</summary>
    public static bool IsTransitionScene { get; set; }

    /// <summary>True from the moment at which the program ends; what is torn down then may save itself the trouble.</summary>
    public static bool applicationIsQuitting { get; set; }

    /// <summary>The machine is in the list of known graphics devices.</summary>
    public static bool IsDeviceSpecInfoTableRegistered { get; set; }

    /// <summary>Keeps the graphics at their lower quality.</summary>
    public static bool DisableHighGraphicQuality { get; set; }

    public static bool DisableImageEffect { get; set; }

    /// <summary>The version of the publisher's library, where a build has one.</summary>
    public static string PlexaSdkVersion { get; set; } = "";

    /// <summary>While true, pooled objects go back at once, without fading out.</summary>
    public static bool DestroyRecycleObjectImmediately { get; set; }

    public PlayerGlobalProperty playerGlobalInfo { get; } = new();

    /// <summary>The screen's size at the start.</summary>
    public int ScrenWidth { get; private set; }

    public int ScreenHeight { get; private set; }

    protected override void OnCreated()
    {
        if (Owner.Name == AuthoringName)
        {
            EngineObject.Destroy(Owner);
            return;
        }
        // Frames reach the managers only once all of them have started.
        Enabled = false;
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        Log.Output = false;
        ReplaceOlder();
        MainThread = Thread.CurrentThread;
        (ScrenWidth, ScreenHeight) = (Screen.Width, Screen.Height);
        Owner.SurviveLoads();
        InPlay.ForgetAll();
        InitializeManagers();
        Dice.Seed(UseCustomRandomSeed ? CustomRandomSeed : NetworkDevice.Now.Millisecond);
        ShaderGlobals.Set("_FinalColorDarkeness", 0f);
        Clock.TimeScale = 1;
        ListenToSystem();
        Enabled = true;
    }

    protected override void OnDestroyed()
    {
        if (!ReferenceEquals(_instance, this)) return;
        StopListening();
        InitStatic();
        _instance = null;
    }

    /// <summary>The first scene was opened again: the managers begin anew, and nobody shall hear of the old connections.</summary>
    private void ReplaceOlder()
    {
        if (_instance.Live() is { } older)
        {
            NetworkDevice?.OnAppEnd();
            EngineObject.DestroyNow(older.Owner);
        }
        _instance = this;
    }

    /// <summary>What the player's character does in every scene alike.</summary>
    public sealed class PlayerGlobalProperty
    {
        public eCharacterPostureType PlayerPosture { get; set; } = eCharacterPostureType.None;

        public eTargetLockType TargetLockType { get; set; } = eTargetLockType.Free;
    }
}
