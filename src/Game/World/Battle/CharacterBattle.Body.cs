using System.Numerics;

namespace Game;

// The character's objects: on which layers others find them, and where to aim.
public partial class CharacterBattle
{
    private const string EnemyTag = "EnemyCharacter", FriendTag = "FriendCharacter";

    private Transform? _aim;
    private Transform? _namePlate;

    private ReviveCollider? reviveCollider;

    /// <summary>The main one of the body.</summary>
    public BodyCollider? GetBodyCollider { get; private set; }

    /// <summary>What hides targets: ground, walls and obstacles.</summary>
    public int ObstacleLayer => 1 << (int)eObjectLayer.Ground | 1 << (int)eObjectLayer.Wall | 1 << (int)eObjectLayer.Obstacle;

    /// <summary>The layer on which the character's enemies stand.</summary>
    public int EnemyBodyLayer { get; private set; }

    /// <summary>What others aim at: the character's own place when its body names none.</summary>
    public Transform? AimTransform => _aim.Live() ?? transform;

    /// <summary>Above what its name stands.</summary>
    public Transform? NamePlateTransform => _namePlate.Live() ?? transform;

    public override void InitLinkSceneObject()
    {
        InitializeTagAndLayer();
        InitializeSceneTagAndLayer();
        InitializeBodyColliders();
        ResetAnchors();
    }

    /// <summary>Takes the places of the body that is shown now.</summary>
    public void ResetAnchors()
    {
        if (_owner.Live()?.GetActorObject().Live() is not { } body) return;
        (_aim, _namePlate) = (body.FindTransformAnchor(eTransformAnchorType.Aim), body.FindTransformAnchor(eTransformAnchorType.NamePlate));
    }

    public void InitializeTagAndLayer()
    {
        if (_owner == null) return;
        var isEnemy = Stat!.Kind == EPlayerKind.Enemy;
        _owner.Owner.Tag = isEnemy ? EnemyTag : FriendTag;
        _owner.UpdateGameObjectLayer();
        EnemyBodyLayer = (int)(isEnemy ? eObjectLayer.Friend : eObjectLayer.Enemy);
        foreach (var collider in _attackColliders)
            if (collider) collider.Owner.Layer = (int)(isEnemy ? eObjectLayer.EnemyAttack : eObjectLayer.FriendAttack);
        reviveCollider = _owner.GetComponentInChildren<ReviveCollider>(includeInactive: true);
        SetEnableReviveCollider(false);
    }

    public void InitializeSceneTagAndLayer()
    {
        if (_owner == null || _owner.IsNPC) return;
        foreach (var body in _owner.Owner.GetComponentsInChildren<BodyCollider>()) body.Owner.Layer = _owner.GetLayer();
    }

    /// <summary>Lets the body be hit and pushed.</summary>
    public void InitializeBodyColliders()
    {
        if (_owner == null) return;
        GetBodyCollider = _owner.GetComponentInChildren<BodyCollider>();
        if (GetBodyCollider == null) return;
        GetBodyCollider.OwnerObject = _owner;
        GetBodyCollider.InitializeForIngame(_owner.Mass);
        GetBodyCollider.SetFreeze(false);
    }

    /// <summary>Nothing hits the body any more.</summary>
    public void FinalizeBodyColliders()
    {
        if (GetBodyCollider == null) return;
        GetBodyCollider.FinalizeForIngame();
        GetBodyCollider.SetFreeze(true);
    }

    /// <summary>Lets helpers step up to the fallen character.</summary>
    public void SetEnableReviveCollider(bool isEnable)
    {
        if (reviveCollider == null) return;
        if (isEnable && reviveCollider.GetComponent<SphereCollider>() is { } area) area.Radius = reviveDistance;
        reviveCollider.Owner.SetActive(isEnable);
    }
}
