using DB;
using DB.game;
using TBL.BossDictionary;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Game;

/// <summary>A boss at one difficulty, and what the player's character has achieved against it.</summary>
public sealed class DictionaryData
{
    public MonsterRow? tblMonster;

    /// <summary>None for the boss of a raid.</summary>
    public DungeonBoss? tblDungeonBoss;
    public RaidBoss? tblRaidBoss;

    /// <summary>Bosses of raids have the normal one only.</summary>
    public BossDifficultyType difficultType = BossDifficultyType.None;

    public enum BossDifficultyType
    {
        Normal = 0,
        Hard = 1,
        None = 2,
    }

    /// <summary>None before the first victory.</summary>
    public t_boss_dictionary? bossDictionary => RecordHost.Player.boss_dictionary.Find(held => held.id == monsterId);

    public int monsterId => tblDungeonBoss?.Monster_ID ?? tblRaidBoss?.Monster_ID ?? 0;

    public string monsterIcon => (tblDungeonBoss is null ? null : tblMonster?.DisplayIconSprite_path) ?? tblRaidBoss?.RaidListIconName ?? "";

    /// <summary>The message that tells where it lives.</summary>
    public int Habitat => tblDungeonBoss is { } boss ? IsHard ? boss.HardHabitat : boss.NormalHabitat : tblRaidBoss?.NormalHabitat ?? 0;

    public bool IsHard => difficultType == BossDifficultyType.Hard;

    /// <summary>Beaten at least once.</summary>
    public bool IsCleard => Kills > 0;

    /// <summary>All steps are paid.</summary>
    public bool IsRecivedReward => bossDictionary is not null && Steps.Count > 0 && NextStep >= Steps.Count;

    /// <summary>The next step is reached.</summary>
    public bool IsGetReward => bossDictionary is not null && NextStep < Steps.Count && Kills >= Steps.Kills[NextStep];

    public KillSteps Steps => difficultType == BossDifficultyType.None ? KillSteps.None : KillSteps.Of(monsterId, IsHard);

    public int Kills => bossDictionary?.kill_amount[(int)difficultType] ?? 0;

    /// <summary>The first step that is not paid yet.</summary>
    public int NextStep => bossDictionary?.reward_level[(int)difficultType] + 1 ?? 0;

    /// <summary>The kills of the next step; of the last one when all are paid.</summary>
    public int Target => Steps is { Count: > 0 and var count } steps ? steps.Kills[Math.Min(NextStep, count - 1)] : 0;

    /// <summary>How far it is to the target, from 0 to 1.</summary>
    public float Progress => IsRecivedReward ? 1 : Target > 0 ? Math.Min(1, (float)Kills / Target) : 0;
}
