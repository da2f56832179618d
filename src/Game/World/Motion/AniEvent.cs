using System.Numerics;

namespace Game;

/// <summary>What happens at one moment of a movement: an effect, a sound, an object that is switched, or a call by name.</summary>
[Authored]
public sealed partial class AniEvent
{
    /// <summary>When an event applies beyond its skill.</summary>
    public enum EventCondition
    {
        None = 0,
        GuardianEnchantMax = 1,
    }

    /// <summary>The clip that it belongs to.</summary>
    public string animationName = "";

    /// <summary>Seconds into the clip.</summary>
    public float eventTime;

    /// <summary>Tells the events of one body apart that concern objects and sounds.</summary>
    public int eventID;
    public int eventTrackGroup;
    public int eventTrackID;
    public AniEventType aniEventType;

    /// <summary>Happens only while a hit was just landed.</summary>
    public bool isHitEvent;

    /// <summary>Above 0, happens only during this skill.</summary>
    public int skillID;
    public EventCondition condition;
    public string conditionArg = "";

    /// <summary>True for an asset that is copied, false for an object of the body.</summary>
    public bool isAssetEventObject = true;

    /// <summary>The asset's key, or the way to the object below the body.</summary>
    public string eventObjectPath = "";
    public SceneObject? eventObject;
    public bool isActivation = true;
    public bool resetWhenActivation = true;

    /// <summary>Above 0, the seconds that the copy lasts.</summary>
    public float oneTimeLifeTime;
    public bool destroyWhenAniFinish;

    /// <summary>Which listeners hear of it.</summary>
    public string eventFunctionName = "";
    public string eventFuctionParameter = "";

    /// <summary>The copy follows its parent instead of staying where it appeared.</summary>
    public bool isPersistentParent;
    public string parentTransformPath = "";
    public Vector3 localPosition;

    /// <summary>Degrees.</summary>
    public Vector3 localRotation;
    public Vector3 localScale = Vector3.One;
    public bool isSoundLoop;

    private (string Name, string Argument)? _call;

    /// <summary>The parameter before its first comma and behind it. Strokes ask for it again and again.</summary>
    internal (string Name, string Argument) Call => _call ??=
        eventFuctionParameter.IndexOf(',') is >= 0 and var comma ? (eventFuctionParameter[..comma], eventFuctionParameter[(comma + 1)..]) : (eventFuctionParameter, "");

    /// <summary>Found on each body by <see cref="parentTransformPath"/>.</summary>
    public Transform? parentTransform { get; internal set; }

    /// <summary>One body's own, which may find its objects without changing the shared table.</summary>
    internal AniEvent Copy() => (AniEvent)MemberwiseClone();
}
