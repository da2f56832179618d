using Channel;
using TBL.PveDailyDungeon;

namespace Game.Tests.Wandering;

/// <summary>All places from which a play may begin.</summary>
internal static class Beginnings
{
    private const int SaltFlats = 1101, LastFields = 1105, BelfryDungeon = 201, Guildhall = 1;

    public static readonly Beginning[] All =
    [
        new("town", static _ => { }),
        new("field", static player => player.GoTo(eWorldType.HuntingField, SaltFlats)),
        new("last-field", static player => player.GoTo(eWorldType.HuntingField, LastFields)) { FromQuest = 121 },
        new("dungeon", static player => player.Fight(eWorldType.Dungeon, BelfryDungeon)) { FromQuest = 112, FromLevel = 30 },
        new("tower", static player => player.Fight(eWorldType.ChallengeTower, 0)) { FromQuest = 112, FromLevel = 30 },
        new("velmarch", static player => player.Fight(eWorldType.Velmarch, 1)) { FromQuest = 112, FromLevel = 30 },
        new("errand", static player => player.Fight(eWorldType.DailyDungeon, DungeonPlayInfo.Array_[0].ID)) { FromQuest = 112, FromLevel = 30 },
        new("race", static player => player.Fight(eWorldType.GuardianRun, 0)) { FromQuest = 112, FromLevel = 30 },
        new("guildhall", static player => player.Fight(eWorldType.Guild, Guildhall)) { FromQuest = 112, FromLevel = 30, InGuild = true },
    ];

    public static Beginning Find(string name) => Array.Find(All, beginning => beginning.Name == name) ?? throw new ArgumentException($"Nothing begins at \"{name}\".");
}
