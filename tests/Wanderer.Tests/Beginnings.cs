/*
 * Lists the named places a play can start from. Each entry joins a name to an action that drives a
 * Wanderer there, and to the bounds of quest, level, hour and guild from which a Lot draws a
 * character who fits. A Finding writes the name into the line that repeats a play, so once an
 * entry is renamed, Find throws for lines noted before.
 */
using DB;
using TBL.PveDailyDungeon;

namespace Game.Tests.Wandering;

/// <summary>All places from which a play may begin.</summary>
internal static class Beginnings
{
    /// <summary>
    /// Public because Companion opens a waiting room of its own for this same dungeon.
    /// </summary>
    public const int Belfry = 201;

    private const int UpperTown = 1002, SaltFlats = 1101, BellRock = 1105;
    private const int GreatBell = 202, NightOfTheShip = 203, AnchorStory = 206;
    private const int Sword = 1010101;
    private const int Guildhall = 1, Mine = 2, AsStranger = 1;

    /// <summary>
    /// Has to stand above All: static fields are set in the order of the text, and further down the
    /// war would get an hour of 00:00:00.
    /// </summary>
    private static readonly TimeSpan s_warBegins = new(21, 1, 0);

    /// <summary>
    /// An entry without bounds allows quests 100 to 124 from level 1. For the raid, quest 121 alone
    /// would ask for level 22, but FromLevel lifts that to 28, so the Lot draws 28 to 30.
    /// </summary>
    public static readonly Beginning[] All =
    [
        new("town", static _ => { }),
        new("newcomer", static _ => { }) { ToQuest = 104, IsNew = true },
        new("upper-town", static player => player.GoTo(eWorldType.Town, UpperTown)) { FromQuest = 105 },
        new("field", static player => player.GoTo(eWorldType.HuntingField, SaltFlats)) { FromQuest = 102 },
        new("last-field", static player => player.GoTo(eWorldType.HuntingField, BellRock)) { FromQuest = 121 },
        new("fallen", static player =>
        {
            player.GoTo(eWorldType.HuntingField, SaltFlats);
            Happenings.All["fall"](player);
        }) { FromQuest = 102 },
        new("full-bag", static player => player.FramesUntil(() =>
        {
            // The condition itself does the work: each time it is evaluated it asks for another
            // sword, then looks whether the bag is full. The doubled braces leave {0} in the text
            // for the character's name.
            player.AskService($"give/{{0}}/{Sword}");
            return RecordHost.Player.CheckInventoryIsFull(1);
        })),
        new("story", static player =>
        {
            player.GoTo(eWorldType.HuntingField, SaltFlats);
            player.TakePartIn(AnchorStory);
        }) { FromQuest = 107 },
        new("quest-dungeon", static player => player.SetOut(eWorldType.Dungeon, NightOfTheShip)) { FromQuest = 107 },
        new("room", static player => player.Gather(eWorldType.Dungeon, Belfry)) { FromQuest = 112 },
        new("dungeon", static player => player.Enter(eWorldType.Dungeon, Belfry)) { FromQuest = 112 },
        new("party", static player => player.SetOut(eWorldType.Dungeon, Belfry, inCompany: true)) { FromQuest = 112 },
        new("raid", static player => player.SetOut(eWorldType.Raid, GreatBell)) { FromQuest = 121, FromLevel = 28, Hour = new(20, 0, 0) },
        new("tower", static player => player.Enter(eWorldType.ChallengeTower, 0)) { FromQuest = 112, FromLevel = 20 },
        new("velmarch", static player => player.Enter(eWorldType.Velmarch, 1)) { FromQuest = 112, FromLevel = 20 },
        new("errand", static player => player.Enter(eWorldType.DailyDungeon, DungeonPlayInfo.Array_[0].ID)) { FromQuest = 112, FromLevel = 20 },
        new("duel", static player => player.Enter("UIPVPCrimsonBattleScene", "BtnChallenge")) { FromQuest = 112, FromLevel = 20, Hour = new(20, 0, 0) },
        new("honour", static player => player.Enter("UIPvpHonorScene", "BtnStart")) { FromQuest = 112, FromLevel = 20, Hour = new(20, 0, 0) },
        new("race", static player => player.Enter(eWorldType.GuardianRun, 0)) { FromQuest = 112, FromLevel = 20 },
        new("guildhall", static player => player.Enter(eWorldType.Guild, Guildhall)) { FromQuest = 112, InGuild = true },
        new("mine", static player => player.Enter(eWorldType.Guild, Mine)) { FromQuest = 112, InGuild = true },
        new("war", static player => player.Enter(eWorldType.Guild, Mine, AsStranger)) { FromQuest = 112, FromLevel = 20, InGuild = true, Hour = s_warBegins },
    ];

    /// <summary>
    /// Upper and lower case count, and the first match wins.
    /// </summary>
    public static Beginning Find(string name) => Array.Find(All, beginning => beginning.Name == name) ?? throw new ArgumentException($"Nothing begins at \"{name}\".");
}
