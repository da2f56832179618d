/*
 * Fills the top lists of the honor battle, for this season and the last one, by turning ranking
 * rows into PvpRanked and passing them to Show.
 */
using DB.game.ranking;

namespace Game;

/// <summary>The best of the honor battles.</summary>
public sealed partial class UIPVPHonorTopRank : UIPvpTopRank
{
    public void Init(List<t_pvp_honor_ranking> listTopPVPCharacterList, List<t_pvp_honor_ranking> listPrevSeasonTopPVPCharacterList, CharacterUid character_uid) =>
        Show(character_uid, Describe(listTopPVPCharacterList), Describe(listPrevSeasonTopPVPCharacterList));

    /// <summary>
    /// Sorts by rank, so the given order does not matter; Before stays null, so no change is told.
    /// </summary>
    private static PvpRanked[] Describe(List<t_pvp_honor_ranking> ranking) =>
    [
        .. ranking.OrderBy(static row => row.rank).Select(static row => new PvpRanked(
            new PlayerFacts(row.character_uid, row.name, row.class_type, row.character_level)
            {
                BattlePower = row.battle_power, Guild = row.guild_name, GuildMark = row.guild_mark, Rank = row.rank,
            },
            row.ladder_point)),
    ];
}
