/*
 * Maps each world type to the one object that describes it. The table is filled once from the
 * names of the enum through Describe, and callers reach it through Of.
 */
namespace Game;

/// <summary>All kinds of worlds. One that is missing here does not compile.</summary>
internal static class WorldKinds
{
    /// <summary>
    /// The objects are shared by all callers, so a kind must not keep the state of a single run.
    /// Two enum names with the same number would make ToDictionary throw.
    /// </summary>
    private static readonly Dictionary<eWorldType, WorldKind> s_all = Enum.GetValues<eWorldType>().ToDictionary(static type => type, Describe);

    /// <summary>
    /// A number without a name, as a message might carry, is treated as NONE and so gets an
    /// UnplayedWorld.
    /// </summary>
    public static WorldKind Of(eWorldType type) => s_all.GetValueOrDefault(type) ?? s_all[eWorldType.NONE];

#pragma warning disable CS8524 // Only numbers without a name are left out.
    private static WorldKind Describe(eWorldType type) => type switch
    {
        eWorldType.Town => new TownWorld(),
        eWorldType.HuntingField => new FieldWorld(),
        eWorldType.Guild => new GuildWorld(),
        eWorldType.Dungeon => new DungeonWorld(),
        eWorldType.Raid => new RaidWorld(),
        eWorldType.PVPHonor => new HonorWorld(),
        eWorldType.PVPCrimsonBattle => new CrimsonWorld(),
        eWorldType.ChallengeTower => new TowerWorld(),
        eWorldType.Velmarch => new VelmarchWorld(),
        eWorldType.DailyDungeon => new DailyDungeonWorld(),
        eWorldType.GuardianRun => new GuardianRunWorld(),
        eWorldType.BattleTest => new BattleTestWorld(),
        eWorldType.Preview => new PreviewWorld(),
        eWorldType.RVR => new RvrWorld(),
        eWorldType.NONE or eWorldType.QuestDungeon or eWorldType.WaitingRoomLobby => new UnplayedWorld(type),
    };
#pragma warning restore CS8524
}
