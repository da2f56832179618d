using MultiGame;

namespace Game;

/// <summary>A character in the world.</summary>
public partial class Commander : QXPawn
{
    /// <summary>What the server said of the character when it came.</summary>
    public NetCharacter? _peerInfo;

    public CharacterStat Stat { get; } = new();

    public CharacterBattle Battle { get; } = new();

    public CharacterMovement Movement { get; } = new();

    public AI.AIController? AiController => null;

    public virtual ActorObject? GetActorObject() => null;

    public virtual void SetAuthority(bool isAuthority) => Unbuilt.Tell();

    public void UpdateGameObjectLayer() => Unbuilt.Tell();

    public CapsuleCollider? Collider => null;

    /// <summary>In the picture.</summary>
    public bool IsRender { get; set; }
}
