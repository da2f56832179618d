using System.Numerics;
using MultiGame;

namespace Game;

// Whom a character aims at, and the marks under the own player's target.
public partial class Commander
{
    private const string CircleEffect = "FX_Identifi_Indicator_Red";
    private const string RimEffect = "FX_CommonRim_Loop";

    /// <summary>The diameter of the circle as it is modelled.</summary>
    private const float CircleSize = 3.2f;
    private const float ShortestSecondsBetweenTargets = 0.5f;

    private static readonly PropertyId s_rimColor = "_RimColor";

    // Marks on this character while the own player aims at it.
    private RecycleObject? _targetCircle;
    private RecycleObject? _targetRim;
    private float _lastTargetChangingTime;

    /// <summary>Whom the character hates most, else whom it chose.</summary>
    public Commander? TargetCharacter
    {
        get => AggroTarget.Live() ?? targetCharacter.Live();
        set => SetTargetCharacter(value, false, false);
    }

    /// <summary>Whom the character hates most; only characters with an AI hate anybody.</summary>
    public Commander? AggroTarget
    {
        get => AiController.Live()?.AggroTarget;
        set
        {
            if (AiController) AiController.AggroTarget = value;
        }
    }

    public bool IsValidTarget => TargetCharacter is { } target && !target.Battle.IsDeathState;

    /// <summary>Aims at somebody else, or at nobody. Who cannot be aimed at leaves the old target.</summary>
    public void SetTargetCharacter(Commander? target, bool lookAt, bool attachedFx)
    {
        if (target == targetCharacter) return;
        if (target && (target.Battle.IsTargetDisableState || Stat.HasAuthority && Stat.Kind == target.Stat.Kind)) return;
        if (useDebugLog) WatchTargetChanges(target);
        if (targetCharacter && IsMyPlayerCommander()) targetCharacter.DetachTargetEffect();
        targetCharacter = target;
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.PlayerTargetChange, target != null);
        if (lookAt)
        {
            LookAtTarget(target);
            if (Movement.IsNeedAttackDirecting) Movement.AttackDirection = GetAttackDirection();
        }
        if (target && attachedFx && IsMyPlayerCommander()) target.AttachTargetEffect(false);
    }

    /// <summary>The level way to the target, or straight ahead without one.</summary>
    public Vector3 GetAttackDirection() =>
        (TargetCharacter is { } target ? target.TF.Position - TF.Position : TF.Forward) with { Y = 0 };

    /// <summary>Marks this character as the own player's target.</summary>
    public void AttachTargetEffect(bool ourTeam)
    {
        if (_objectType is not (eObjectType.MONSTER or eObjectType.PLAYER)) return;
        if (_peerInfo is not { } peer || Utility.GetCommanderPath(peer.type, peer.tblID) is not { } row) return;
        if (_targetCircle == null && TakeEffect(CircleEffect) is { } circle)
        {
            circle.Transform.SetParent(TF, keepWorld: false);
            circle.Transform.SetLocal(
                new Vector3(row.OffsetX, 0.05f, row.OffsetZ), Quaternion.Identity, new Vector3(row.TargetCircleRadius * 2 / CircleSize));
            _targetCircle = circle;
        }
        if (!IsBoss && _targetRim == null && TakeEffect(RimEffect) is { } rim)
        {
            // The effect copies its material for each part of the body.
            rim.GetComponentInChildren<FxAddPassEffect>()?._material.Live()?.Set(s_rimColor, new Color(1, 0, 0));
            rim.GetComponent<FxRoot>()?.SetFxCaster(GO);
            _targetRim = rim;
        }
    }

    public void DetachTargetEffect()
    {
        if (_targetCircle) _targetCircle.Destroy(isImmediately: false);
        if (_targetRim) _targetRim.Destroy(isImmediately: false);
        _targetCircle = _targetRim = null;
    }

    /// <summary>Shows or hides the circle under whom this character aims at.</summary>
    public void ShowTargetCircle(bool isShown)
    {
        if (targetCharacter.Live()?._targetCircle.Live() is { } circle) circle.GO.SetActive(isShown);
    }

    private static RecycleObject? TakeEffect(string key) =>
        Global.RecycleManager.GetInstance(Global.AssetBundleManager.LoadAssetByKey<SceneObject>(key), null, activate: true);

    /// <summary>Warns of targets that change faster than anybody could mean it.</summary>
    private void WatchTargetChanges(Commander? target)
    {
        var now = (float)Clock.RealTime;
        if (now - _lastTargetChangingTime < ShortestSecondsBetweenTargets)
            Log.Warning(
                $"[Too Fast Target Changing] Character[ {Name} ].TargetCharacter: {targetCharacter.Live()?.Name ?? "null"} -> {target.Live()?.Name ?? "null"}");
        _lastTargetChangingTime = now;
    }
}
