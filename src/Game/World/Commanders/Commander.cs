using System.Numerics;
using AI;
using MultiGame;

namespace Game;

/// <summary>
/// A character in the world: a player, somebody of the town, a monster. It owns its stats, its modules for moving and fighting, its
/// states and its visible body, and follows what the server says of it.
/// </summary>
public partial class Commander : QXPawn
{
    /// <summary>The ground that characters walk on.</summary>
    public const int GroundLayerMask = 1 << (int)eObjectLayer.Ground;

    /// <summary>What the server said of the character when it came.</summary>
    public NetCharacter? _peerInfo;

    /// <summary>The visible body; <see cref="GetActorObject"/> tells which one shows now.</summary>
    public ActorObject? _actorObject;

    /// <summary>The row of <see cref="TBL.PathInfoTable.CharacterPath"/> with the model and sizes.</summary>
    public int _pathID;

    /// <summary>The row in the table of its kind.</summary>
    public int _characterID;

    public CharacterStat Stat { get; } = new();

    public CharacterBattle Battle { get; } = new();

    public CharacterMovement Movement { get; } = new();

    /// <summary>Movement first, then battle; they run in this order.</summary>
    public List<CharacterModule> CharacterModules { get; } = [];

    /// <summary>The character's states: what it does and what was done to it.</summary>
    public QXComponentManager stateMgr { get; } = new();

    /// <summary>Moves the character over the ground; only the client that drives the character has one.</summary>
    public CommanderCharacterController? CommanderController { get; private set; }

    public PlayerControlInfo? PlayerControlInfo { get; private set; }

    /// <summary>The own player's input.</summary>
    public PlayerController? PlayerController { get; private set; }

    public AIController? AiController { get; set; }

    public NetworkSceneObject? NetworkSceneObject { get; set; }

    public CapsuleCollider? Collider { get; private set; }

    /// <summary>Takes the hits.</summary>
    public BodyCollider? BodyCollider { get; private set; }

    /// <summary>The body that is shown while the character is transformed.</summary>
    public ActorObject? TransformActor { get; protected set; }

    /// <summary>The row of the present or last transformation.</summary>
    public int TransformCharID { get; protected set; }

    /// <summary>The target that was chosen; <see cref="TargetCharacter"/> minds whom the character hates, too.</summary>
    public Commander? targetCharacter;

    /// <summary>Whom a mercenary follows.</summary>
    public Commander? HireCharacter;

    public eTeamType characterTeam = eTeamType.Blue;
    public eCharacterClassType characterClass;
    public eCharacterPostureType characterPosture;

    public Vector3 spawnPos;

    /// <summary>How much room it takes on the ground.</summary>
    public float Radius = 1.5f;

    /// <summary>A player that nobody plays.</summary>
    public bool isBot;

    /// <summary>A quest asks for this character.</summary>
    public bool isQuestTraget;

    /// <summary>The body stands in the scene.</summary>
    public bool IsLoadedComplete;

    public bool IsPause { get; set; }

    /// <summary>Playback speed of the body while it neither attacks nor moves.</summary>
    public float baseMotionSpeed = 1;

    public float RemainStiffenEffectTime { get; set; }

    public int ChannelingActivateCount { get; set; }

    public Routine? DeathCutscenePlayCoroutine { get; set; }

    public string? DisplayName => displayName;
}
