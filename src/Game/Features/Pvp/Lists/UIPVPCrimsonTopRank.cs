/*
 * Fills the top lists of the crimson duel: the present standing, this season and the last season.
 * Init turns the three rankings into PvpRanked rows with Describe and gives them to Show of the
 * base class, together with the character's uid.
 */
using Engine.UI;

namespace Game;

/// <summary>The best duellists: as they stand now, and by the points of this season and of the last one.</summary>
public sealed partial class UIPVPCrimsonTopRank : UIPvpTopRank
{
    /// <summary>Shows what a place brings each night.</summary>
    [Authored] private Button linkQuestion = null!;

    public void Init(
        List<CommanderRankingPVPData> listTopPVPCharacterList, List<CommanderRankingPVPData> listSeasonTopPVPCharacterList, List<CommanderRankingPVPData> listPrevSeasonTopPVPCharacterList,
        CharacterUid character_uid)
    {
        linkQuestion.OnClick.Set(static () => Global.UIManager.OpenUI<UIPVPCrimsonSeasonScroeInfo>(false)?.Init());
        Show(character_uid, Describe(listTopPVPCharacterList, isOfSeason: false, tellsChange: false), Describe(listSeasonTopPVPCharacterList, isOfSeason: true, tellsChange: true),
            Describe(listPrevSeasonTopPVPCharacterList, isOfSeason: true, tellsChange: false));
    }

    /// <summary>
    /// Keeps the order of the list it is given and needs a pvpRanking in each entry. isOfSeason
    /// chooses between season rank and present rank, while Points are season points in both cases.
    /// With tellsChange, zero points the day before give 0 even if a rank is stored; without it,
    /// Before is null.
    /// </summary>
    private static PvpRanked[] Describe(List<CommanderRankingPVPData> ranking, bool isOfSeason, bool tellsChange) =>
    [
        .. ranking.Select(static data => data.pvpRanking!).Select(row => new PvpRanked(
            new PlayerFacts(row.character_uid, row.name, row.class_type, row.character_level)
            {
                BattlePower = row.battle_power, Guild = row.guild_name, GuildMark = row.guild_mark, Rank = isOfSeason ? row.season_rank : row.rank,
            },
            row.season_point, !tellsChange ? null : row.oneday_ago_season_point == 0 ? 0 : row.oneday_ago_season_rank)),
    ];
}
