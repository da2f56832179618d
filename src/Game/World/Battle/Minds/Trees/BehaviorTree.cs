using Game;
using MonsterRow = TBL.MonsterTable.Monster;

namespace AI;

/// <summary>
/// Drives a character by the steps of its template, as long as this client has the authority over it. That is so only where no service
/// drives the monsters.
/// </summary>
public sealed partial class BehaviorTree : Component
{
    private const string WildMind = "Prefabs/Minds/Wild";
    private const float AllAround = 360;

    /// <summary>The part of a stroke after which it hits, and how far the victim may have drawn back by then.</summary>
    private const float MomentOfBlow = 0.45f, Tolerance = 1;

    private static readonly int s_stroke = TextHash.Of("attack");

    private AIController? _mind;
    private MonsterRow? _row;
    private float _untilNextLook;
    private bool _hasStruck, _hasFallen;

    public BehaviorSelector Root = new();

    private static bool IsHalted => Level.Instance.Live()?.GetGameMgr<BaseGameManager>() is { IsStopAllAction: true };

    /// <summary>Gives a character a mind of its own.</summary>
    public static void Drive(AIController mind)
    {
        if (Assets.Load<SceneObject>(WildMind)?.Copy(mind.Transform).GetComponent<BehaviorTree>() is { } tree) tree.Begin(mind);
    }

    public void Begin(AIController mind)
    {
        _mind = mind;
        _row = MonsterRow.Map_.GetValueOrDefault(mind.owner!.tableIDX);
        mind.MeasureReach();
        Root.Bind(mind, new SharedVariables());
    }

    protected override void OnFrame()
    {
        if (_mind.Live()?.owner.Live() is not { Stat.HasAuthority: true } character) return;
        if (character.Battle.IsDeathState) Fall(character);
        else if (IsHalted || !character.Battle.IsActionEnableState()) Root.Interrupt();
        else
        {
            LookAround(character);
            ChoosePace(character);
            Root.Tick();
            Strike(character);
        }
    }

    /// <summary>The peaceful mind others only once they are hurt.</summary>
    private void LookAround(Commander character)
    {
        _untilNextLook -= Clock.Delta;
        if (_untilNextLook > 0) return;
        _untilNextLook = _mind!.BaseUpdateInterval;
        var battle = character.Battle;
        if (battle.IsOffensive || battle.HealthPoint < battle.MaxHealthPoint)
            battle.FindTarget(battle.SearchRange, AllAround, useRenderCull: false, useObstacle: false);
    }

    /// <summary>Strolls, or runs after somebody. Strokes have a pace of their own.</summary>
    private void ChoosePace(Commander character)
    {
        if (_row is { } row && !character.Battle.IsAttackMotionState)
            character.Movement.ActionMoveSpeed = character.TargetCharacter ? row.RunSpeed : row.WalkSpeed;
    }

    /// <summary>Tells of a blow at its moment. As with all monsters, the channel decides what it does.</summary>
    private void Strike(Commander character)
    {
        var isDue = character.Anim?.BaseAnimator.Live()?.CurrentState() is { } state && state.TagHash == s_stroke && state.NormalizedTime >= MomentOfBlow;
        if (isDue == _hasStruck) return;
        _hasStruck = isDue;
        if (!isDue || _mind!.FirstAttack is not { } attack) return;
        character.Battle.attackCoolTime = character.Battle.attackInterval;
        var reach = _mind.TracingValidMinDistance * character.ScaleFactor + Tolerance;
        if (character.TargetCharacter is not { Battle.IsTargetDisableState: false } target || character.GetDistanceCommander(target) > reach) return;
        Level.Instance.Live()?.GetNetworkMgr<BattleNetworkManager>().Live()?.SendCharacterNormalAttack(character, target, attack.Info.TableIDX);
    }

    private void Fall(Commander character)
    {
        if (_hasFallen) return;
        _hasFallen = true;
        Root.Interrupt();
        character.Anim?.ResetAllAnimatorParameter();
        character.SetActingAnim(CharacterAnimatorHash.StandDeath, 0, isPassAuth: false);
    }
}
