using MultiGame;

namespace Game;

/// <summary>
/// Turns the events of a body's movements into copies of effects and sounds and into switched objects of the body, and remembers
/// what it has started.
/// </summary>
public abstract partial class AniEventPlayer : Component
{
    /// <summary>True lets the event happen.</summary>
    public delegate bool CheckAniEvent(AniEvent aniEvent);

    /// <summary>Tells whose sound it is, and whether it is heard however much else plays.</summary>
    public delegate eObjectType CheckSoundEventForce(out bool isForceExcute);

    public CheckAniEvent? checkAniEvent;

    /// <summary>Without it, movements make no sound.</summary>
    public CheckSoundEventForce? checkSoundEvent;

    /// <summary>This body's own events by id; the table itself is shared.</summary>
    public readonly Dictionary<int, AniEvent> aniEventMap = [];

    protected readonly List<EventObject> _eventObjectList = [];
    protected ActorAnimEvent? _animEvent;

    public Transform TF { get; protected set; } = null!;

    /// <summary>What effects learn about who made them; none for a body without an owner.</summary>
    protected abstract SceneObject? Caster { get; }

    public void RemapAniEventMap()
    {
        if (_animEvent.Live()?.GetAnimTable() is not { } events) return;
        aniEventMap.Clear();
        foreach (var aniEvent in events) aniEventMap[aniEvent.eventID] = aniEvent.Copy();
    }

    /// <summary>Finds the places and objects of the body that the events name.</summary>
    public void PathToObject()
    {
        foreach (var aniEvent in aniEventMap.Values)
        {
            aniEvent.parentTransform = FindOnBody(aniEvent.parentTransformPath);
            if (aniEvent is { isAssetEventObject: false, eventObjectPath.Length: > 0 })
                aniEvent.eventObject = FindOnBody(aniEvent.eventObjectPath).Live()?.Owner;
        }
    }

    /// <summary>Gives the copy that the event started; nothing when it did something else, or was refused.</summary>
    public RecycleObject? OnProcessAniEvent(int eventID)
    {
        if (!aniEventMap.TryGetValue(eventID, out var aniEvent) || !Allows(aniEvent)) return null;
        if (aniEvent is { isAssetEventObject: true, eventObjectPath.Length: > 0 } && aniEvent.eventObject == null)
            aniEvent.eventObject = Global.AssetBundleManager.LoadAssetByKey<SceneObject>(aniEvent.eventObjectPath);
        if (aniEvent.eventObject == null || PowerSaving.PowerSavingMode) return null;
        if (!aniEvent.isAssetEventObject)
        {
            ActivateEventGameObject(aniEvent);
            return null;
        }
        var started = CreateEventGameObject(aniEvent);
        if (started) Remember(aniEvent, started);
        return started;
    }

    /// <summary>Ends all that the body's movements have started.</summary>
    public void InterruptAnimState()
    {
        foreach (var eventObject in _eventObjectList) eventObject.End();
        _eventObjectList.Clear();
    }

    protected abstract bool Allows(AniEvent aniEvent);

    private void Remember(AniEvent aniEvent, RecycleObject started)
    {
        var eventObject = new EventObject();
        eventObject.Init(aniEvent.animationName, started, aniEvent.destroyWhenAniFinish);
        _eventObjectList.Add(eventObject);
    }

    /// <summary>By its path below the model, or else the first object anywhere in it that is called as the path ends.</summary>
    private Transform? FindOnBody(string path)
    {
        if (path.Length == 0 || _animEvent == null) return null;
        var lastSlash = path.LastIndexOf('/');
        return _animEvent.Transform.Find(path).Live() ?? Utility.FindChildByName(_animEvent.Transform, lastSlash > 0 ? path[(lastSlash + 1)..] : path);
    }
}
