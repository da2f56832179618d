using DB;
using DB.game;
using DB.game.ranking;
using OutGame;

namespace Game;

/// <summary>
/// The rankings of players and guilds, as the servers last told them. Every character begins without any. Nothing here shows the network
/// indicator: the screens that ask do.
/// </summary>
public static partial class RankManager
{
    /// <summary>Stands for no rank.</summary>
    public const int NoRank = int.MaxValue;

    private static BattleRankings Battles => InPlay.Of<BattleRankings>();

    /// <summary>The best duellists, and how they look.</summary>
    public static List<CommanderRankingPVPData> ListTopPVPCharacterList => Battles.Top;

    /// <summary>Those around the player, and how they look.</summary>
    public static List<CommanderRankingPVPData> ListRelativePVPCharacterList => Battles.Relative;

    public static List<CommanderRankingPVPData> ListTopRankingsList => Battles.ByRank;

    public static List<CommanderRankingPVPData> ListSeasonTopRankingsList => Battles.OfSeason;

    public static List<CommanderRankingPVPData> ListPrevSeasonTopRankingsList => Battles.OfLastSeason;

    /// <summary>The player's own place in honor battles; null before it was asked for.</summary>
    public static t_pvp_honor_ranking? MyHonorRankData => Battles.OwnHonor;

    /// <summary>Another list after each request.</summary>
    public static List<t_pvp_honor_ranking> LISTTopHonorCharacterList => Battles.Honor;

    /// <inheritdoc cref="LISTTopHonorCharacterList"/>
    public static List<t_pvp_honor_ranking> ListPrevSeasonTopHonorCharacterList => Battles.HonorOfLastSeason;

    /// <summary>How refusals are told while a lobby is open; true when it was one.</summary>
    public static Func<eSERVER_ERROR, bool>? RetPVPErrorCheck
    {
        get => Battles.DuelCheck;
        set => Battles.DuelCheck = value;
    }

    /// <inheritdoc cref="RetPVPErrorCheck"/>
    public static Func<eSERVER_ERROR, bool>? RetHonorErrorCheck
    {
        get => Battles.HonorCheck;
        set => Battles.HonorCheck = value;
    }

    public static Task<bool> GetPVPCrimsonBattleTOPRankings() => Requests.Ask(
        static server => server.GetPVPCrimsonBattleTOPRankings(),
        static reply => SortCommanderList(Battles.Top, reply.out_pvp_ranking, reply.outEquipmentList, reply.outCostumeEquipItemList, reply.outCustomizingList),
        quiet: true, refused: static reply => IsDuelRefusalTold(reply.ret__));

    public static Task<bool> GetPVPCrimsonBattleRelativeRankings() => Requests.Ask(
        static server => server.GetPVPCrimsonBattleRelativeRankings(),
        static reply => SortCommanderList(Battles.Relative, reply.out_pvp_ranking, reply.outEquipmentList, reply.outCostumeEquipItemList, reply.outCustomizingList),
        quiet: true, refused: static reply => IsDuelRefusalTold(reply.ret__));

    public static Task<bool> GetPVPCrimsonBattleRankings(bool isSeasonRanking) => Requests.Ask(
        server => server.GetPVPCrimsonBattleRankings(isSeasonRanking),
        reply => Fill(isSeasonRanking ? Battles.OfSeason : Battles.ByRank, reply.out_pvp_ranking, isSeasonRanking),
        quiet: true, refused: static reply => IsDuelRefusalTold(reply.ret__));

    public static Task<bool> GetPVPCrimsonBattlePrevSeasonRankings() => Requests.Ask(
        static server => server.GetPVPCrimsonBattlePreviousSeasonRankings(),
        static reply => Fill(Battles.OfLastSeason, reply.out_pvp_ranking, isSeasonRanking: true),
        quiet: true, refused: static reply => IsDuelRefusalTold(reply.ret__));

    /// <summary>Shows the duels that the player fought, the last one first.</summary>
    public static Task<bool> GetPVPCrimsonBattleLog() => Requests.Ask(
        static server => server.GetPVPCrimsonBattleResult(),
        static reply => Global.UIManager.OpenUI<UIPVPCrimsonWarRecord>(false)?.Init([.. reply.outBattleResults.OrderByDescending(static duel => duel.battle_date)]),
        refused: static reply => IsDuelRefusalTold(reply.ret__));

    public static Task<bool> GetHonorTopRankings() => Requests.Ask(
        static server => server.GetPVPHonorRankings(), static reply => Battles.Honor = ByRank(reply.outPvPHonorRanking),
        quiet: true, refused: static reply => RetHonorErrorCheck?.Invoke(reply.ret__) == true);

    /// <param name="twoSeasonPrevious">Means nothing: the lobby shows the last finished season.</param>
    public static Task<bool> GetHonorPrevSeasonRankings(bool twoSeasonPrevious) => Requests.Ask(
        static server => server.GetPVPHonorPreviousSeasonRankings(false), static reply => Battles.HonorOfLastSeason = ByRank(reply.out_pvp_ranking),
        quiet: true, refused: static reply => RetHonorErrorCheck?.Invoke(reply.ret__) == true);

    public static Task<bool> GetMyPVPHonorRanking() =>
        Requests.Ask(static server => server.GetMyPVPHonorRanking(), static reply => Battles.OwnHonor = reply.outPvPHonorRanking, quiet: true);

    /// <summary>
    /// Looks for an honor battle, until one is found or the player gives up; null without one. Who has given up is not told so.
    /// </summary>
    public static async Task<GameServerPrx.TwowayResponseObject_JoinQuickMatchingPVPChannelAsync__?> GetJoinQuickMatchingPVPChannelAsync()
    {
        GameServerPrx.TwowayResponseObject_JoinQuickMatchingPVPChannelAsync__? found = null;
        await Requests.AskLobby(static lobby => lobby.JoinQuickMatchingPVPChannelAsync(ePVPType.Honor), reply => found = reply, quiet: true);
        return found;
    }

    /// <summary>Joins the rows of a ranking with how the ranked look. The player himself looks as his own records say.</summary>
    public static void SortCommanderList(
        List<CommanderRankingPVPData> listData, List<t_pvp_crimson_battle> out_pvp_ranking,
        List<t_equip_item>? outEquipmentList, List<t_costume_equip_item>? outCostumeList, List<t_customizing>? outCustomizingList)
    {
        listData.Clear();
        foreach (var row in out_pvp_ranking)
        {
            var ranked = new CommanderRankingPVPData { pvpRanking = row };
            if (outEquipmentList is not null && outCustomizingList is not null) Dress(ranked, row, outEquipmentList, outCostumeList ?? [], outCustomizingList);
            listData.Add(ranked);
        }
        listData.SortStably(static (one, other) => one.pvpRanking!.rank.CompareTo(other.pvpRanking!.rank));
    }

    public static void PVPClear()
    {
        foreach (var list in (List<CommanderRankingPVPData>[])[Battles.Top, Battles.Relative, Battles.ByRank, Battles.OfSeason, Battles.OfLastSeason]) list.Clear();
    }

    public static void HonorClear() => (Battles.OwnHonor, Battles.Honor, Battles.HonorOfLastSeason) = (null, [], []);

    private static void Dress(
        CommanderRankingPVPData ranked, t_pvp_crimson_battle row, List<t_equip_item> equipment, List<t_costume_equip_item> costumes, List<t_customizing> looks)
    {
        if (row.character_uid == RecordHost.Player.character_uid)
        {
            ranked.Take(RecordHost.Player);
            return;
        }
        ranked.customizing = looks.Find(one => one.character_uid == row.character_uid);
        ranked.equipmentList = equipment.FindAll(worn => worn.character_uid == row.character_uid);
        ranked.costumeList = costumes.FindAll(worn => worn.character_uid == row.character_uid);
        ranked.battlePower = row.battle_power;
        ranked.NoteItems();
    }

    private static void Fill(List<CommanderRankingPVPData> list, List<t_pvp_crimson_battle> rows, bool isSeasonRanking)
    {
        SortCommanderList(list, rows, null, null, null);
        if (isSeasonRanking) list.SortStably(static (one, other) => one.pvpRanking!.season_rank.CompareTo(other.pvpRanking!.season_rank));
    }

    private static List<t_pvp_honor_ranking> ByRank(List<t_pvp_honor_ranking> rows) => [.. rows.OrderBy(static row => row.rank)];

    private static bool IsDuelRefusalTold(eSERVER_ERROR code) => RetPVPErrorCheck?.Invoke(code) == true;
}
