using System.Numerics;

namespace Game;

/// <summary>
/// What hits: the base of blades, missiles and areas. It is awake only while its attack is; what it finds it tells the bodies that it
/// found.
/// </summary>
public partial class AttackCollider : Component
{
    protected const int MostFound = 64;
    private const int FriendMask = 1 << (int)eObjectLayer.Friend, EnemyMask = 1 << (int)eObjectLayer.Enemy;
    private const int MercenaryMask = 1 << (int)eObjectLayer.Mercenaries, PropMask = 1 << (int)eObjectLayer.Prop;

    /// <summary>Answers of queries; one at a time uses them.</summary>
    protected static readonly Collider[] colliders = new Collider[MostFound];
    protected static readonly RayHit[] hits = new RayHit[MostFound];

    /// <summary>By which attacks find it.</summary>
    public string keyName = "R_Hand";

    /// <summary>Further colliders of the same attack, on objects below.</summary>
    public List<AttackColliderChildPart> attackColliderChildParts = [];

    /// <summary>Appears where the attack explodes; without it, it does not. It may carry an attack of its own.</summary>
    public string explosionEffectResourcePath = "";

    /// <summary>Appears whenever the attack begins.</summary>
    public string ActiveEffectResourcePath = "";

    /// <summary>Nothing pushes or turns it.</summary>
    public bool FreezeRigidBody;

    /// <summary>Hears true when the attack has found somebody, and false when it is over.</summary>
    public Action<bool>? beHittheTarget;

    protected RecycleObject? _recycleObject;
    private bool _originalUseGravity;
    private bool _originalIsKinematic;
    private int _explosionEffect;
    private int _activeEffect;

    public Commander? OwnerCharacter { get; set; }

    public Attack? CurrentAttack { get; set; }

    /// <summary>It explodes once in each activation.</summary>
    public bool HasExploded { get; protected set; }

    public Collider? Collider { get; private set; }

    public RigidBody? RigidBody { get; private set; }

    public int AttackTargetLayerMask { get; private set; }

    /// <summary>The layer of attacks from the owner's side.</summary>
    protected int AttackLayer => (int)(OwnerCharacter.Live()?.Stat.Kind == EPlayerKind.Enemy ? eObjectLayer.EnemyAttack : eObjectLayer.FriendAttack);

    public virtual void Initialize()
    {
        if (OwnerCharacter == null) OwnerCharacter = GetComponentInParent<Commander>();
        if (OwnerCharacter) Owner.Layer = AttackLayer;
        AttackTargetLayerMask = PropMask | OwnerCharacter.Live()?.Stat.Kind switch
        {
            null => FriendMask | EnemyMask,
            EPlayerKind.Enemy => FriendMask | MercenaryMask,
            _ => EnemyMask,
        };
        FollowPool();
        TakeBody();
        foreach (var part in attackColliderChildParts) part.Initialize(this);
        (_explosionEffect, _activeEffect) = (Prepare(explosionEffectResourcePath), Prepare(ActiveEffectResourcePath));
    }

    public virtual void Activate()
    {
        Enabled = true;
        if (CurrentAttack?.Info._tblAttack is { explosionOnActivate: true }) Explosion(isForceExplosion: true);
        if (_activeEffect != 0) Global.RecycleManager.GetInstance(_activeEffect, Transform.Position, Transform.WorldRotation, null, activate: true);
    }

    public virtual void Deactivate()
    {
        beHittheTarget?.Invoke(false);
        Enabled = false;
        HasExploded = false;
    }

    /// <summary>Whether a stranger's attack is shown.</summary>
    public virtual bool GetApplyCollider() =>
        OwnerCharacter && (OwnerCharacter.Stat.HasAuthority
            || Global.EnvironmentSettingManager.GetGamePlay(EnvironmentSettingManager.GamePlay.OtherUserEffect) == 1
            && OwnerCharacter.GetActorObject().Live()?.IsInEffectDistance(0.8f) == true);

    /// <summary>Shows and sounds a hit.</summary>
    public void CreateHitEffect(Vector3 hitPosition, Quaternion hitRotation, bool isPlayer, QXBodyColliderBase targetBodyCollider)
    {
        if (CurrentAttack?.Info._tblAttack is not { } row) return;
        if (row.HitFXResourceName.Length > 0) Global.RecycleManager.GetInstance(row.HitFXResourceName, hitPosition, hitRotation, null, activate: true);
        if (row.HitSFXResourceName.Length > 0) Global.SoundManager.Play(row.HitSFXResourceName, hitPosition, hitRotation, null, isPlayer, !isPlayer);
    }

    /// <summary>Ends the object. One that flies lies still where it is until its time in the pool is over.</summary>
    public virtual void Destroy()
    {
        if (_recycleObject == null) EngineObject.Destroy(Owner);
        else if (RigidBody == null) _recycleObject.Destroy(isImmediately: false);
        else Free(RigidBody, isFree: true);
    }

    public virtual void DestroyRecycleObject(RecycleObject recycleObject) { }

    /// <summary>The pool hands the object out again.</summary>
    public virtual void InitializeRecycleObject()
    {
        HasExploded = false;
        if (Collider) Collider.Enabled = true;
        if (RigidBody == null) return;
        (RigidBody.Velocity, RigidBody.AngularVelocity) = (Vector3.Zero, Vector3.Zero);
        (RigidBody.UseGravity, RigidBody.IsKinematic) = (_originalUseGravity, _originalIsKinematic);
    }

    /// <summary>What is known by its name's hash must have a pool before the first blow.</summary>
    private static int Prepare(string path)
    {
        if (path.Length == 0) return 0;
        var template = Global.AssetBundleManager.LoadAssetByKey<SceneObject>(path);
        Global.RecycleManager.Preload(template);
        return template.Live()?.NameHash ?? 0;
    }

    internal static void Free(RigidBody body, bool isFree) => body.FreeAxes = body.FreeTurns = isFree ? Vector3.One : Vector3.Zero;

    private void FollowPool()
    {
        _recycleObject = GetComponent<RecycleObject>();
        if (_recycleObject == null) return;
        _recycleObject.OnInitializeCallback = InitializeRecycleObject;
        _recycleObject.OnDestroyCallback = DestroyRecycleObject;
    }

    private void TakeBody()
    {
        if (Collider == null) Collider = GetComponent<Collider>();
        if (RigidBody) return;
        RigidBody = GetComponent<RigidBody>();
        if (RigidBody == null) return;
        (_originalUseGravity, _originalIsKinematic) = (RigidBody.UseGravity, RigidBody.IsKinematic);
        RigidBody.IsKinematic = true;
        if (FreezeRigidBody) Free(RigidBody, isFree: false);
    }
}
