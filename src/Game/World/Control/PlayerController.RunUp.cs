using System.Numerics;

namespace Game;

// Who means somebody a few steps too far away runs up to him, and strikes or casts when he is there.
public partial class PlayerController
{
    private const string FirstStroke = "ACombo01";

    /// <summary>Metres of the longest run; farther ones are struck at from here.</summary>
    private const float FewSteps = 5;

    /// <summary>A skill is too dear for the air, and so is a button that stays down: whoever is marked is worth a longer way.</summary>
    private const float FewStepsForSkill = 15;

    /// <summary>So long the button stays down with nobody in reach until its strokes go to whoever is marked farther away.</summary>
    private const double SecondsInVain = 0.8;

    /// <summary>The target runs, too, and others stand in the way.</summary>
    private const double LongestRun = 1.5, LongestRunForSkill = 3;

    /// <summary>Faster than usual: the player has asked for a blow, not for a walk.</summary>
    private const float RunUpSpeed = 7;

    /// <summary>So far within a blow's reach the run ends.</summary>
    private const float Inside = 0.5f;

    /// <summary>Metres ahead within which a thing can be broken.</summary>
    private const float ThingsAhead = 1.2f;

    /// <summary>As far from a thing whoever breaks it stands.</summary>
    private const float BeforeThing = 2;

    private readonly Collider[] _thingsAhead = new Collider[8];
    private bool _isRunningUp;
    private double _runsUntil, _inVainSince;

    /// <summary>What follows the run; nothing for strokes.</summary>
    private Skill? _runsFor;

    private Attack? FollowingAttack => _runsFor is { } skill ? skill.Attack : _playerCharacter.Live()?.Battle.FindAttack(FirstStroke);

    /// <summary>Begins the run if there has to be one. The press then counts at its end.</summary>
    private bool RunsUpFor(Skill? skill)
    {
        if (_playerCharacter.Live() is not { } character) return false;
        StopRunningUp();
        _runsFor = skill;
        if (!IsAStepAway(character) || IsSteeringAway(character) || skill is null && IsBeforeThing(character)) return false;
        if (skill is not null) character.Battle.StopAttack(forceExit: true);
        (_isRunningUp, _runsUntil) = (true, Clock.GameTime + (skill is null && !StrikesInVain ? LongestRun : LongestRunForSkill));
        return true;
    }

    /// <summary>The button stays down, but what it brings is long over.</summary>
    private bool StrikesInVain => _isHoldingAttack && Clock.GameTime > _inVainSince + SecondsInVain;

    private void NoteReach(Commander character)
    {
        if (!_isHoldingAttack || character.TargetCharacter is { } target && character.GetDistanceCommander(target) <= StrokeRange(character)) _inVainSince = Clock.GameTime;
    }

    /// <summary>Nobody wakes somebody great by leaving a finger on the button.</summary>
    private bool IsWorthTheWay(Commander target) => _runsFor is not null || StrikesInVain && !IsGreatAndAtPeace(target);

    private void RunUp()
    {
        if (!_isRunningUp || _playerCharacter.Live() is not { Battle: var battle } character) return;
        if (!battle.IsActionEnableState() || IsSteeringAway(character))
        {
            StopRunningUp();
            // A bite on the way is no reason to forget what one was about to do.
            if (_runsFor is { } waiting && battle.IsOffItsFeet) KeepPress(Array.FindIndex(Buttons, button => button.Skill == waiting));
            return;
        }
        if (_runsFor is not null && character.TargetCharacter is null) PickTarget();
        var isAway = IsAStepAway(character);
        if (Clock.GameTime < _runsUntil && isAway)
        {
            character.Movement.ActionMoveSpeed = RunUpSpeed;
            character.Movement.Move(WayToGoal(character)!.Value);
            LeaveToPlayer();
            return;
        }
        var skill = _runsFor;
        StopRunningUp();
        if (skill is null) BeginStroke(battle);
        else if (isAway || character.TargetCharacter is null) character.TellWhyNot(CharacterBattle.OutOfReach);
        else if (!skill.IsHeldKind || IsPressingSkillButtons) battle.BeginSkill(skill).LeaveRunning();
    }

    private void StopRunningUp()
    {
        if (!_isRunningUp) return;
        _isRunningUp = false;
        if (_playerCharacter.Live() is not { Movement: var movement }) return;
        movement.ActionMoveSpeed = 0;
        movement.StopMoving();
    }

    /// <summary>The target is out of reach, and a short run would change that.</summary>
    private bool IsAStepAway(Commander character)
    {
        if (ThingToBreak(character) is not null) return WayToGoal(character)!.Value.Length() is > BeforeThing and < BeforeThing + FewSteps;
        if (character.TargetCharacter is not { Battle.IsTargetDisableState: false } target || FollowingAttack is not { Info._tblAttack: { } row } attack) return false;
        if (row is { attackPowerRatio: <= 0, hitDebuffGroupID: <= 0 } || character.Battle.IsHidden(target)) return false;
        var way = character.GetDistanceCommander(target) - MathF.Max(row.DashRange, attack.Reach) + Inside;
        return way > 0 && way < (IsWorthTheWay(target) ? FewStepsForSkill : FewSteps);
    }

    /// <summary>Strokes are meant for the crate before the character, not for somebody behind it.</summary>
    private bool IsBeforeThing(Commander character)
    {
        var found = Physics.OverlapSphere(character.TF.Position + character.TF.Forward + Vector3.UnitY, ThingsAhead, 1 << (int)eObjectLayer.Prop, _thingsAhead);
        for (var i = 0; i < found; i++)
            if (_thingsAhead[i].GetComponent<QXBodyColliderProp>() is not null) return true;
        return false;
    }

    private bool IsSteeringAway(Commander character) => WayToGoal(character) is { } way && IsSteeringAgainst(way);

    private bool IsSteeringAgainst(Vector3 way) => IsPressingMovingButtons && Vector3.Dot(Onwards(MoveInput), way) < 0;

    private Vector3? WayToGoal(Commander character)
    {
        Vector3? goal = character.TargetCharacter is { } target ? target.TF.Position : ThingToBreak(character) is { } thing ? thing.Transform.Position : null;
        return goal is { } place ? (place - character.TF.Position) with { Y = 0 } : null;
    }

    /// <summary>What the place asks for while nobody is there to fight.</summary>
    private QXDestroyProp? ThingToBreak(Commander character) => _runsFor is null && character.TargetCharacter is null ? NextThing : null;

    private static QXDestroyProp? NextThing => Level.Instance.Live()?.GetGameMgr<BattleGameManager>().Live()?.NextThing as QXDestroyProp;

    /// <summary>Whoever stands at what the place asks for, and is bitten by nobody, means that and not somebody far away.</summary>
    private static bool IsBusyWithThing(Commander character) =>
        NextThing is { } thing && Vector3.Distance(thing.Transform.Position, character.TF.Position) < BeforeThing + 2 * Inside && character.Battle.FindHunter(StrokeRange(character)) is null;

    /// <summary>Strokes without a target go straight ahead.</summary>
    private void TurnToThing(Commander character)
    {
        if (ThingToBreak(character) is null || IsPressingMovingButtons || WayToGoal(character) is not { } way || way == Vector3.Zero) return;
        if (way.Length() <= BeforeThing + Inside) character.SetRotation(Rotation.Look(way));
    }
}
