using System.Numerics;
using MultiGame;

namespace Game;

public partial class Commander
{
    private QXCameraAnchorRoot? _cameraAnchorRoot;

    /// <summary>The part of the shown body that carries all others.</summary>
    public CharacterRootPart? Part => GetActorObject().Live()?._partsModule.Live();

    /// <summary>The animation of the shown body.</summary>
    public CharacterAnimation? Anim => GetActorObject().Live()?._animationModule.Live();

    public float Mass => BodyCollider.Live()?.GetComponent<RigidBody>()?.Mass ?? 1;

    public float Weight => BodyCollider.Live()?.Weight ?? 1;

    public bool IsBoss => _peerInfo is NetMonster { is_boss: true };

    /// <summary>Counts what the character does in the battle, from the first time somebody asks.</summary>
    public CommanderStatistic PlayerStatistic
    {
        get
        {
            if (field == null) field = Owner.AddComponent<CommanderStatistic>();
            return field;
        }
    }

    public bool IsActiveSceneObject() => _actorObject != null;

    public bool IsBossCommander() => this is Monster && IsBoss;

    /// <summary>Whether it is a <see cref="Player"/>, whatever the server's kind says.</summary>
    public new bool IsPlayer() => this is Player;

    public bool IsMyPlayerCommander() => OwnPlayer.Current == this;

    public virtual ActorObject? GetActorObject() => _actorObject;

    public virtual int GetCharacterID() => _characterID;

    /// <summary>Whether another body than its own is shown.</summary>
    public virtual bool GetTransformState() => false;

    public Transform? GetEffectAnchor(EffectInfo effectInfo, bool isTarget)
    {
        var body = TransformActor ? TransformActor : _actorObject;
        return body.Live()?.FindEffectAnchor(isTarget ? effectInfo.effectTargetAnchorType : effectInfo.effectAnchorType);
    }

    public QXCameraAnchorRoot? GetCameraAnchorRoot()
    {
        if (_cameraAnchorRoot == null || !_cameraAnchorRoot.Owner.Active) _cameraAnchorRoot = Owner.GetComponentInChildren<QXCameraAnchorRoot>();
        return _cameraAnchorRoot;
    }

    /// <summary>How far it is between the edges of two characters.</summary>
    public float GetDistanceCommander(Commander? target) => target == null
        ? float.MaxValue
        : Math.Max(0, Vector3.Distance(TF.Position, target.TF.Position) - Radius * ScaleFactor - target.Radius * target.ScaleFactor);

    /// <summary>The layer on which others find the character.</summary>
    public int GetLayer()
    {
        if (IsNPC) return (int)eObjectLayer.Default;
        if (Stat.Kind == EPlayerKind.Enemy) return (int)eObjectLayer.Enemy;
        return (int)(IsMercenary ? eObjectLayer.Mercenaries : eObjectLayer.Friend);
    }

    public void UpdateGameObjectLayer() => Owner.Layer = GetLayer();

    /// <summary>Whether there is ground to walk on ahead of a place.</summary>
    public bool IsValidNavPosition(Vector3 pos, float rotY)
    {
        if (!Collider || !CommanderController) return false;
        var ahead = Vector3.Transform(Vector3.UnitZ, Rotation.FromEuler(0, rotY)) * (2 * Collider.Radius + Collider.Height);
        return CommanderController.IsValidDestination(pos + ahead);
    }

    /// <summary>
    /// Whether this client tells the server when the attacker hits this character: hits by monsters are told by who drives the victim,
    /// all others by who drives the attacker.
    /// </summary>
    public bool IsSendCharacterDamage(Commander? attacker) =>
        attacker && (attacker.IsMonster ? Stat : attacker.Stat).HasAuthority;
}
