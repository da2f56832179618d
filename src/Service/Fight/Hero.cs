using System.Numerics;
using DB.game;
using Maths;
using MultiGame;
using TBL.PlayerTable;
using TBL.Skill;

namespace Service;

/// <summary>A player's character as a fighter. Its client moves it and tells whom it touches.</summary>
internal sealed class Hero(FieldSession session, FieldChannel channel, PCTables tables) : Contender(channel, tables)
{
    private const float Tolerance = 1;

    private static readonly TimeSpan s_longestDodge = TimeSpan.FromSeconds(0.6);

    private static readonly int s_dodge = TextHash.Of("Dodge"), s_dodgeBack = TextHash.Of("DodgeBack");

    private float? _evadePoints;
    private DateTime _evadeTime, _dodgesUntil;
    private bool _isSeenDodging;
    private Spectator? _spectator;
    private Conversation? _conversation;

    public FieldSession Session => session;

    public override NetworkSceneId SceneId => session.SceneId;

    public override Vector3 Position => session.Position;

    public override int Health
    {
        get => Tables.hp.value;
        protected set => Tables.hp.value = value;
    }

    public Companion Companion { get; } = new(tables);

    public Spectator Spectator => _spectator ??= new Spectator(this);

    public Conversation Conversation => _conversation ??= new Conversation(this);

    public override bool IsOccupied => Spectator.IsGoingOn || Conversation.IsGoingOn;

    /// <summary>What dodges cost. They come back with time, as the client counts, too.</summary>
    public float EvadePoints
    {
        get
        {
            var (now, most) = (DB.RecordHost.Now(), Stats.GetStatValue(eStatType.Evade_Point_Max));
            var gained = (float)(now - _evadeTime).TotalSeconds * Stats.GetStatValue(eStatType.Evade_Point_Regen_Ratio) * most;
            (_evadePoints, _evadeTime) = (Math.Min(most, (_evadePoints ?? most) + gained), now);
            return _evadePoints.Value;
        }
        private set => _evadePoints = value;
    }

    /// <summary>Earlier it cannot drink another health potion.</summary>
    public DateTime NextPotion { get; set; }

    /// <summary>How often it stood up again by itself; each time costs more.</summary>
    public int Revivals { get; private set; }

    public override bool IsUntouchable => session.IsAway || Spectator.IsGoingOn || base.IsUntouchable;

    /// <summary>After the end of a match nobody could get up any more, so what the last monster leaves harms nobody.</summary>
    public override bool IsSafeFrom(Fighter other) => IsUntouchable || other is Monster && (Conversation.IsGoingOn || Channel.Match is { State: MatchState.Over });

    /// <summary>It strikes, whatever its player is shown or told.</summary>
    public void Act()
    {
        Spectator.Act();
        Conversation.Act();
    }

    public DateTime LastDodge { get; private set; }

    protected override bool IsDodging => DB.RecordHost.Now() < _dodgesUntil;

    /// <summary>Pays for a dodge, during which nothing touches the character.</summary>
    public bool Dodge()
    {
        var price = EvadeInfo.Map_.GetValueOrDefault(Tables.class_type)?.UseEvadePoint ?? 0;
        var knows = Tables.passiveList.Exists(
            learnt => StatSources.FindPassive(Tables.class_type, learnt.id, learnt.level)?.PassiveOpenSkillType == ePassiveOpenSkillType.Evade);
        if (!IsAlive || IsHeld || !knows || EvadePoints < price - Tolerance) return false;
        EvadePoints = Math.Max(0, EvadePoints - price);
        LastDodge = DB.RecordHost.Now();
        (_dodgesUntil, _isSeenDodging) = (LastDodge + s_longestDodge, false);
        TellEvadePoints();
        return true;
    }

    public void TellEvadePoints() => session.Client?.OnCharacterUpdateEvadePoint((int)EvadePoints);

    /// <summary>The client shows another movement: a dodge is over with its own.</summary>
    public void OnMovement(int animation)
    {
        if (animation == s_dodge || animation == s_dodgeBack) _isSeenDodging = true;
        else if (_isSeenDodging) _dodgesUntil = default;
    }

    /// <summary>A battle with an end is over, and its wounds with it.</summary>
    public void Recover()
    {
        if (IsAlive) Health = MaxHealth;
    }

    public override void Revive(float part)
    {
        base.Revive(part);
        _evadePoints = null;
    }

    /// <summary>It stands up by itself once more.</summary>
    public void CountRevival() => Revivals++;

    public override void Step(DateTime now)
    {
        if (Companion.HasEnded(now)) session.ShowGuardian(eGuardianNetPlayerChangeType.EndActive);
        base.Step(now);
    }

    protected override StatCalculator CountStats()
    {
        var stats = base.CountStats();
        stats.Add(Companion.Stats);
        return stats;
    }

    /// <summary>The form that it has taken has attacks of its own.</summary>
    protected override bool Knows(Attack attack) => attack.isTransformAttack ? Companion.Form?.AttackID.Contains(attack.Attack_ID) == true : base.Knows(attack);

    protected override void OnDeath(Fighter by)
    {
        base.OnDeath(by);
        if (Companion.Stop()) session.ShowGuardian(eGuardianNetPlayerChangeType.Death);
        session.CountFall();
        Channel.Ground?.Fell(this, by);
    }
}
