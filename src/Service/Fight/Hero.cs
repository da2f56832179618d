using System.Numerics;
using DB.game;
using Extensions;
using Maths;
using MultiGame;
using Shared;
using TBL.PathInfoTable;
using TBL.PlayerTable;
using ClassRow = TBL.PlayerTable.Character;

namespace Service;

/// <summary>A player's character as a fighter. Its client moves it and tells whom it touches.</summary>
internal sealed class Hero(FieldSession session, FieldChannel channel, PCTables tables) : Fighter(channel)
{
    private const float DefaultRadius = 0.4f, Tolerance = 1;

    private static readonly TimeSpan s_recovery = TimeSpan.FromSeconds(3), s_longestDodge = TimeSpan.FromSeconds(0.6);

    private static readonly int s_dodge = TextHash.Of("Dodge"), s_dodgeBack = TextHash.Of("DodgeBack");

    private readonly ClassRow? _row = Array.Find(ClassRow.Array_, row => row.ClassType == tables.class_type);
    private float? _evadePoints;
    private DateTime _evadeTime, _nextRecovery, _dodgesUntil;
    private bool _isSeenDodging;

    public FieldSession Session => session;

    public override NetworkSceneId SceneId => session.SceneId;

    public override Vector3 Position => session.Position;

    public override float Radius => CharacterPath.Map_.GetValueOrDefault(_row?.Resource_Path_ID ?? 0)?.Radius is > 0 and var radius ? radius : DefaultRadius;

    public override int Health
    {
        get => tables.hp.value;
        protected set => tables.hp.value = value;
    }

    public Casts Casts { get; } = new(tables);

    public Companion Companion { get; } = new(tables);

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

    /// <summary>Ordinary monsters take turns, so that one can see what comes and get out of its way.</summary>
    public DateTime NextTurn { get; set; }

    public override bool IsUntouchable => session.IsAway || base.IsUntouchable;

    protected override bool IsDodging => DB.RecordHost.Now() < _dodgesUntil;

    protected override bool IsPushImmune => _row is { isKnockBackImmune: true } || Casts.StandFirm;

    public override bool IsFoeOf(Fighter other) => other is Monster || other is Hero && other != this && Channel.Stage.IsPvP;

    public override float AddedDamageOf(StatCalculator attacker) =>
        attacker.GetStatValue(eStatType.PVPDamageIncreaseRate) - Stats.GetStatValue(eStatType.PVPDamageReductionRate);

    /// <summary>Pays for a dodge, during which nothing touches the character.</summary>
    public bool Dodge()
    {
        var price = EvadeInfo.Map_.GetValueOrDefault(tables.class_type)?.UseEvadePoint ?? 0;
        var knows = tables.passiveList.Exists(
            learnt => StatSources.FindPassive(tables.class_type, learnt.id, learnt.level)?.PassiveOpenSkillType == ePassiveOpenSkillType.Evade);
        if (!IsAlive || IsHeld || !knows || EvadePoints < price - Tolerance) return false;
        EvadePoints = Math.Max(0, EvadePoints - price);
        (_dodgesUntil, _isSeenDodging) = (DB.RecordHost.Now() + s_longestDodge, false);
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

    /// <summary>Who arrives or stands up is left alone for a moment.</summary>
    public void Protect(eConstValue seconds)
    {
        var time = seconds.GetConstFloatValue();
        if (time > 0 && TBL.Buff.BuffInfo.Map_.TryGetValue(eConstValue.PLAYER_INVINCIBLE_BUFF_ID.GetConstValue(), out var row))
            Buffs.Receive(row, this, new BuffGain(0, 0, time - row.lifeTime));
    }

    /// <param name="part">The part of its health that it stands up with.</param>
    public void Revive(float part, bool isHelped)
    {
        Health = Math.Max(1, (int)(MaxHealth * part));
        if (!isHelped) Revivals++;
        _evadePoints = null;
        // The buttons of who stands up show every skill as ready.
        Casts.Refresh();
    }

    public void Step(DateTime now)
    {
        Buffs.Step(now);
        if (Companion.HasEnded(now)) session.ShowGuardian(eGuardianNetPlayerChangeType.EndActive);
        if (now < _nextRecovery) return;
        _nextRecovery = now + s_recovery;
        Heal((int)MathF.Ceiling(MaxHealth * Stats.GetStatValue(eStatType.HP_Regen_Per_Recovery)), this, eHealType.AutoRecovery);
    }

    protected override StatCalculator CountStats()
    {
        var stats = Service.Stats.Of(tables);
        stats.Add(Companion.Stats);
        return stats;
    }

    protected override void OnDeath(Fighter by)
    {
        Casts.Stop();
        if (Companion.Stop()) session.ShowGuardian(eGuardianNetPlayerChangeType.Death);
        session.CountFall();
    }
}
