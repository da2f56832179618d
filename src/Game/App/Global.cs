using System.Globalization;

namespace Game;

/// <summary>
/// The root object: one lives for the whole run. It starts the managers in a fixed order, gives access to them and hands on the
/// frame, focus, pause, quitting and the beginning and end of levels.
/// </summary>
public sealed partial class Global : SingletonComponent<Global>
{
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
    public int ParticleLOD;

    public static SceneObject SceneObject => Instance.Owner;

    public static bool IsInGame { get; set; }

    public static bool IsTransitionScene { get; set; }

    public static bool applicationIsQuitting { get; set; }

    protected override void OnCreated()
    {
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        _instance = this;
        Owner.SurviveLoads();
        InitializeManagers();
    }

    protected override void OnFrame() => Drive();

    protected override void OnLateFrame() => DriveLate();

    protected override void OnPhysicsTick() => DriveFixed();
}
