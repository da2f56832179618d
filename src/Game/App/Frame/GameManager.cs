using System.Collections;
using System.Runtime;

namespace Game;

/// <summary>
/// The first manager. It holds the state of the world in play, carries named jobs from frame to frame, and chooses the graphics that
/// the machine can show.
/// </summary>
public sealed partial class GameManager : GlobalManager<GameManagerSetting>
{
    private static readonly PropertyId s_lookUp = "_GGXLookUpTex", s_simpleLookUp = "_GGXSimpleLookUpTex";

    private readonly List<(string Name, Action? Action)> eventUpdateActionList = [];
    private readonly float _GCCollectPeriod = 1;
    private EventScheduler? _eventScheduler;
    private Texture? _ggxTexture;
    private Texture? _ggxSimpleTexture;
    private float _GCCollectTime;

    public IngameSetting IngameSetting { get; } = new();

    public EventScheduler EventScheduler => _eventScheduler!;

    public override void OnAppStart(ManagerSetting? managerSetting)
    {
        base.OnAppStart(managerSetting);
        ShaderGlobals.Set("_RippleIntensity", 0f);
        InitializeUiInputEventSystem();
        if (_eventScheduler is null)
        {
            _eventScheduler = new EventScheduler();
            _eventScheduler.InitializeEventScheduler();
        }
        DelayedUnloadUnusedAssets(1);
        ClearAllUpdateAction();
    }

    public override void OnAppEnd()
    {
        _eventScheduler?.FinalizeEventScheduler();
        ClearAllUpdateAction();
    }

    public override void OnUpdate(float deltaTime)
    {
        UpdateGGXTexture();
        _eventScheduler?.ExecuteAllJob(deltaTime);
        UpdateEventAction();
    }

    /// <summary>Lets the controls take taps and typing afresh.</summary>
    public void InitializeUiInputEventSystem()
    {
        if (!Host.GameRuns) return;
        Host.Current.Pointer.Selected = null;
        Host.Current.Pointer.Enabled = true;
    }

    /// <summary>Shows shaders the tables for shiny surfaces, if the content has any.</summary>
    public void UpdateGGXTexture()
    {
        if (_ggxTexture == null) _ggxTexture = Assets.Load<Texture>("LookUpTables/GGXTexture");
        if (_ggxSimpleTexture == null) _ggxSimpleTexture = Assets.Load<Texture>("LookUpTables/GGXSimpleTexture");
        ShaderGlobals.Set(s_lookUp, _ggxTexture);
        ShaderGlobals.Set(s_simpleLookUp, _ggxSimpleTexture);
    }

    /// <summary>Calls something once a frame from now on; a name that is taken keeps its first action.</summary>
    public void AddUpdateAction(string updateName, Action? action)
    {
        if (IndexOf(updateName) < 0) eventUpdateActionList.Add((updateName, action));
    }

    public void RemoveUpdateAction(string updateName)
    {
        if (IndexOf(updateName) is >= 0 and var at) eventUpdateActionList.RemoveAt(at);
    }

    public void InitUpdateAction() => ClearAllUpdateAction();

    public void ClearAllUpdateAction() => eventUpdateActionList.Clear();

    /// <summary>An action may add and remove others, and itself.</summary>
    public void UpdateEventAction()
    {
        for (var i = 0; i < eventUpdateActionList.Count; i++) eventUpdateActionList[i].Action?.Invoke();
    }

    public void DelayedUnloadUnusedAssets(float delayTime) => Global.StartRoutine(UnloadUnusedAssets(delayTime));

    /// <summary>Called each frame, collects garbage once a second.</summary>
    public void ForceGCCollect()
    {
        _GCCollectTime += Clock.UnscaledDelta;
        if (_GCCollectTime <= _GCCollectPeriod) return;
        _GCCollectTime = 0;
        GC.Collect();
    }

    private static IEnumerator UnloadUnusedAssets(float delayTime)
    {
        yield return Wait.Seconds(delayTime);
        // Not among the frames of the login load: it looks through all memory.
        while (GCSettings.LatencyMode == GCLatencyMode.LowLatency) yield return null;
        yield return Assets.FreeUnused();
    }

    private int IndexOf(string updateName)
    {
        for (var i = 0; i < eventUpdateActionList.Count; i++)
            if (eventUpdateActionList[i].Name == updateName) return i;
        return -1;
    }
}
