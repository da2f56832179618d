/*
 * Shows one past duel: result, attack or defense, the enemy, the change of rank and how long ago
 * it was. Init sets each mark on or off anew, so a row can be used again for another result.
 */
using DB.game.ranking;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>A duel of the past: against whom, who began it, and what it has moved.</summary>
public sealed partial class UIPVPCrimsonWarRecordSlot : Component
{
    [Authored] private SceneObject linkWinObjects = null!;
    [Authored] private SceneObject linkLoseObjects = null!;
    [Authored] private SceneObject linkOffense = null!;
    [Authored] private SceneObject linkDefence = null!;
    [Authored] private PlayerRow linkEnemy = null!;
    [Authored] private TextGraphic linkPrevRanking = null!;
    [Authored] private SceneObject linkChangeRank = null!;
    [Authored] private TextGraphic linkNextRanking = null!;
    [Authored] private TextGraphic linkTimeBattle = null!;

    public void Init(t_pvp_crimson_battle_result result)
    {
        linkWinObjects.SetActive(result.win);
        linkLoseObjects.SetActive(!result.win);
        linkOffense.SetActive(result.challenge_type == ePvpCrimsonBattleChallengeType.Attack);
        linkDefence.SetActive(result.challenge_type == ePvpCrimsonBattleChallengeType.Defense);
        linkEnemy.Show(new PlayerFacts(result.enemy_character_uid, result.enemy_nick_name, result.enemy_class_type, result.enemy_character_level) { Guild = result.enemy_guild_name, GuildMark = result.enemy_guild_mark });
        // An unchanged rank is told once: 12 to 8 shows both numbers and the change mark, 12 to 12
        // just the next ranking. The hidden text is still written, which does no harm.
        linkChangeRank.SetActive(result.before_rank != result.after_rank);
        linkPrevRanking.Show(result.before_rank != result.after_rank);
        linkPrevRanking.Text = UIPVPCrimsonBattleScene.GetRankTextOnlyNumber(result.before_rank);
        linkNextRanking.Text = UIPVPCrimsonBattleScene.GetRankTextOnlyNumber(result.after_rank);
        // The age is worked out at this call and does not run on while the row stays open.
        linkTimeBattle.Text = PvpRules.TimeSpanToString(NetworkDevice.Now - result.battle_date);
    }
}
