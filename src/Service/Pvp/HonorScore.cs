using Shared;

namespace Service;

/// <summary>What somebody does in an honor battle, and what it brings him.</summary>
internal sealed class HonorScore(Contender fighter, Character character)
{
    private static readonly TimeSpan s_help = TimeSpan.FromSeconds(10);

    private readonly Dictionary<HonorScore, DateTime> _hurtBy = [];

    public Contender Fighter => fighter;

    public Character Character => character;

    public eTeamType Team { get; } = fighter.Team;

    public int Points { get; set; }

    public int Kills { get; private set; }

    public int Deaths { get; private set; }

    public int Assists { get; set; }

    /// <summary>Without a fall between them.</summary>
    public int KillStreak { get; private set; }

    /// <summary>Without a victory between them.</summary>
    public int DeathStreak { get; private set; }

    public int Dealt { get; private set; }

    public int Taken { get; private set; }

    public Dictionary<eCharacterClassType, int> KillsByClass { get; } = [];

    /// <summary>Who has brought him down last.</summary>
    public HonorScore? Nemesis { get; private set; }

    /// <summary>When he left the others alone with it.</summary>
    public DateTime? LeftAt { get; set; }

    /// <summary>How he stands on the ladder, before and after; ranks are -1 for none.</summary>
    public (int Rank, int Points) Before { get; set; } = (-1, 0);

    public (int Rank, int Points) After { get; set; } = (-1, 0);

    public int BattlePoints { get; set; }

    public int WinStreak { get; set; }

    public void Hurt(HonorScore victim, int damage, DateTime now)
    {
        Dealt += damage;
        victim.Taken += damage;
        victim._hurtBy[this] = now;
    }

    /// <summary>Those who had their part in his fall.</summary>
    public HonorScore[] HelpersOf(HonorScore killer, DateTime now) => [.. _hurtBy.Where(hurt => hurt.Key != killer && hurt.Key.LeftAt == null && now - hurt.Value < s_help).Select(static hurt => hurt.Key)];

    public void Defeat(HonorScore victim)
    {
        (Kills, KillStreak, DeathStreak) = (Kills + 1, KillStreak + 1, 0);
        KillsByClass[victim.Character.Tables.class_type] = KillsByClass.GetValueOrDefault(victim.Character.Tables.class_type) + 1;
        (victim.Deaths, victim.DeathStreak, victim.KillStreak, victim.Nemesis) = (victim.Deaths + 1, victim.DeathStreak + 1, 0, this);
        victim._hurtBy.Clear();
        // He is paid back.
        if (Nemesis == victim) Nemesis = null;
    }

    public PVPHonorPlayerStat Describe() => new()
    {
        old_rank = Before.Rank,
        new_rank = After.Rank,
        LadderPoint = Before.Points,
        AfterLadderPoint = After.Points,
        network_scene_id = fighter.SceneId,
        team_type = Team,
        DeathCount = Deaths,
        KillPlayerCount = Kills,
        AssistCount = Assists,
        TotalAttackDamage = Dealt,
        TotalReceiveDamage = Taken,
        ContinuedKillCount = KillStreak,
        ContinuedDeathCount = DeathStreak,
        OutOfGame = LeftAt != null,
        OutOfGameDate = LeftAt ?? default,
        ClassTypeKillPlayerCount = [.. KillsByClass.Select(static kills => new PlayerClassKillCount { ClassType = kills.Key, Count = kills.Value })],
        BattleScore = Points,
        AddBattlePoint = BattlePoints,
        ContinuedWinCount = WinStreak,
    };
}
