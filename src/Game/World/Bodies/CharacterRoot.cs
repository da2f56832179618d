namespace Game;

/// <summary>What a character's template says about it as a whole.</summary>
[Waiting("For bodies; none needs it yet.")]
public sealed partial class CharacterRoot : Component
{
    /// <summary>The function by which events are led to the character.</summary>
    public static string aniEventMethodName = "OnProcessAniEvent";

    public int resourceID;
    public Transform? motionRootTransform;
    public AniEventsComponent? aniEventsComponent;
    public List<AniEvent> aniEvents = [];
    public readonly Dictionary<int, AniEvent> aniEventMap = [];
    public string inGameCameraControllerPath = "";
    public string InGameControllerPath = "";
    public string OutGameControllerPath = "";

    public float ScaleFactor { get; set; } = 1;

    public bool IsHitting { get; set; } = true;

    public CharacterKnownState KnownState { get; set; }
}
