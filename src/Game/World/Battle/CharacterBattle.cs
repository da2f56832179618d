using System.Numerics;
using MultiGame;
using TBL.RevivalTable;

namespace Game;

/// <summary>How a character fights: its health, skills, attacks, buffs, targets, its fall and its rise.</summary>
public partial class CharacterBattle : CharacterModule
{
    private const short HelpByCompanion = 1;

    /// <summary>Seconds after a hit for which the animation lets hit events happen.</summary>
    private const float SecondsOfHit = 1;

    /// <summary>Seconds between two looks for a target.</summary>
    private const float Interval = 0.1f;

    private float _elapsedTime;

    public List<Skill> skills { get; } = [];

    public List<Attack> attacks { get; } = [];

    /// <summary>The buffs on the character, oldest first.</summary>
    public List<KeyValuePair<BuffInfo, Buff>> BuffList { get; } = [];

    /// <summary>The skill whose use the server is checking.</summary>
    public Skill? verifyingSkill;

    /// <summary>The skill that plays.</summary>
    public Skill? currentSkill { get; set; }

    public bool ShowBuffEffect { get; set; } = true;

    public bool IsTargetPossible { get; set; } = true;

    public bool IsInvincible { get; set; }

    public bool IsBanAttack { get; set; }

    public List<int> BanSkillIndex { get; } = [];

    public bool IsChanneling { get; set; }

    public bool IsKnockBackState { get; set; }

    /// <summary>The skill that plays stands firm against every push.</summary>
    public bool IsUsingKnockBackImmuneSkill { get; set; }

    public bool useKnockBackRotating = true;
    public bool useKnockBackReaction;
    public bool isKnockBackImmune;
    public bool isHitMotionImmune;
    public bool IsOffensive;
    public bool UseHitEffectAnchor;
    public float ActiveRange;
    public float WanderRange = 10;
    public float SearchRange = 10;
    public float AttackScale = 1;
    public float attackInterval;

    /// <summary>Seconds until the character may attack again.</summary>
    public float attackCoolTime;

    /// <summary>Evade points come back.</summary>
    public bool EvadePointUpdateStart { get; set; }

    /// <summary>How close a helper must come.</summary>
    public float reviveDistance = 2;

    /// <summary>Seconds that a helper needs, or still needs.</summary>
    public float reviveHelpTime;

    public short reviveCount;

    public int nTakeDamage;

    public Commander? HelperCommand { get; set; }

    public Commander? SkillTargetCharacter { get; set; }

    /// <summary>Where the target is, as it was last looked for.</summary>
    public Vector3 TargetDirection { get; set; }

    /// <summary>How firmly the character stands in its motion; its blows are told with it.</summary>
    public int MotionLayer { get; set; }

    public override void Initialize()
    {
        InitializeBareHandAttackColliders();
        InitializeAttackInfos();
        InitializeSkillInfos();
        InitAutoSkillInfo();
        ResetActiveBuffValue();
        if (Revival.Map_.TryGetValue(HelpByCompanion, out var help)) reviveHelpTime = help.NeedTime;
        (reviveCount, nTakeDamage, CurrentReviveState) = (0, 0, eReviveState.eNone);
        Unlock();
    }

    /// <summary>Stops what the character does; the result stands over it.</summary>
    public override void FinalizeForGameOver()
    {
        StopAllActions(verifyingSkill, gotoIdle: true, skillCancel: true);
        Movement?.StopMoving();
    }

    public override void FinalizeForIngame()
    {
        Global.DestroyRecycleObjectImmediately = true;
        FinalizeAttackInfos();
        ResetActiveBuffValue();
        Global.DestroyRecycleObjectImmediately = false;
    }

    public override void Update(float delta)
    {
        if (!Global.IsInGame || Stat is not { } stat) return;
        if (stat.HasAuthority)
        {
            if (EvadePointUpdateStart) EvadePoint += stat.EvadePointRegenRate * stat.EvadeMaxPoint * delta;
            UpdateAttackCoolTime(delta);
            UpdateBattle(delta);
        }
        LastAttackHitElapsedTime += delta;
        Animation?.IsHitting = HasAttackHitSucceeded && LastAttackHitElapsedTime < SecondsOfHit;
    }

    public void UpdateAttackCoolTime(float deltaTime) => attackCoolTime = MathF.Max(0, attackCoolTime - deltaTime);

    /// <summary>Stops everything that the character is doing.</summary>
    /// <param name="_skill">Given, only this skill ends beside the strokes.</param>
    /// <param name="gotoIdle">Breaks the stroke off that plays.</param>
    public void StopAllActions(Skill? _skill, bool gotoIdle, bool skillCancel)
    {
        StopAttack(gotoIdle);
        StopAttackDirecting();
        _lunge?.End();
        if (_skill is null && _owner)
        {
            StopAllChanneling();
            _owner.ExitProcess<NewAttackProcess>();
            _owner.ExitProcess<SkillProcess>();
            _owner.ExitProcess<ChargingSkillProcess>();
        }
        EndSkill(_skill, skillCancel).LeaveRunning();
        RefreshMovementLock();
    }

    /// <summary>Mercenaries look for their targets by themselves.</summary>
    private void UpdateBattle(float delta)
    {
        _elapsedTime += delta;
        if (_elapsedTime < Interval) return;
        _elapsedTime = 0;
        if (_owner is { IsMercenary: true } && _owner.IsActiveSceneObject() && IsActionEnableState()) FindTarget_Mercenary();
    }
}
