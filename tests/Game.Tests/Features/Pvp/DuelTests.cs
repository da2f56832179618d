/*
 * Checks the crimson duel, from the message about rank to the page that shows the fight. One test
 * feeds MessageOf with ranks; the other plays a duel by calling the manager as the servers would:
 * two players on opposite teams, the time, the start, then GameEnd. FramesUntil bridges what the
 * page builds or shows over several frames.
 */
using System.Globalization;
using System.Numerics;
using DB.game.ranking;
using Engine.UI;
using Game.Tests.World;
using MultiGame;
using Shared;

namespace Game.Tests.Features.Pvp;

/// <summary>A crimson duel as its servers tell of it.</summary>
public sealed class DuelTests : PlayHost
{
    private PVPCrimsonGameManager Duel => Level.GetGameMgr<PVPCrimsonGameManager>()!;

    private static UIPVPCrimsonHUD Page => (UIPVPCrimsonHUD)Global.UIManager.hud!;

    /// <summary>
    /// A lower number is a better rank. In the second row the own rank had slipped from 10 to 12
    /// before the duel and rises to 8; in the fourth it rises from 10 to the enemy's 4. In the
    /// fifth the enemy had slipped from 4 to 5, and in the last the own rank had slipped to 11 and
    /// stays there.
    /// </summary>
    [Theory]
    [InlineData(RankManager.NoRank, RankManager.NoRank, 9, 4, 4, 81000068)]
    [InlineData(10, 12, 8, 4, 4, 81000024)]
    [InlineData(10, 10, 10, 4, 4, 81000019)]
    [InlineData(10, 10, 4, 4, 4, 81000020)]
    [InlineData(10, 10, 10, 4, 5, 81000021)]
    [InlineData(10, 11, 11, 4, 4, 81000023)]
    public void ADuelTellsWhatItHasMoved(int start, int before, int after, int enemyStart, int enemyBefore, int message) =>
        Assert.Equal(message, UIPVPCrimsonHUD.MessageOf(start, before, after, enemyStart, enemyBefore));

    [Fact]
    public void WhoeverStillBuildsHisPageWhenTheDuelBeginsFightsAllTheSame()
    {
        Begin(eWorldType.PVPCrimsonBattle, 0);
        Global.UIManager.OpenHUD<UIPVPCrimsonHUD>();
        Page.Init();
        Global.GameManager.IngameSetting.IngamePage = Page;
        var foe = Meadow.PlayerOf(eCharacterClassType.Kesso, new Vector3(0, 0, 6));
        (foe.team_type, foe.battle_order) = (eTeamType.Red, 2);
        Player.characterTeam = eTeamType.Blue;
        var other = Meadow.Enter<Player>(foe);
        Duel.SetGameTime(TimeSpan.FromSeconds(90));
        Duel.SetCrimsonGamePlayer();
        // The way out stands there only while it leads out.
        var wayOut = Page.GetChildHUD<UIShortcutWidget>(eHUDName.Shortcut)!.Owner;
        Assert.False(wayOut.Active);
        FramesUntil(static () => Global.GameManager.IngameSetting.AutoBattleMode == eAutoModeType.AutoSkill);
        Assert.True(wayOut.Active);
        // Time goes on while the page is built, on a busy machine a good deal of it.
        Assert.InRange(int.Parse(TextOf("Duel/Time/Text"), CultureInfo.InvariantCulture), 1, 90);

        // The foe has battle_order 2, while the test sets none for the own player, whose field
        // stays blank.
        Assert.NotEmpty(TextOf("Duel/Other/Order"));
        Assert.Empty(TextOf("Duel/Own/Order"));

        // One entry is put in, so that the empty list below proves that GameEnd clears it.
        RankManager.ListTopPVPCharacterList.Add(new CommanderRankingPVPData { pvpRanking = new t_pvp_crimson_battle() });
        Duel.GameEnd(new PvPCrimsonBattleGameEnd
        {
            result = eGameResult.GameResult_Win,
            gameEndReason = eGameEndReason.WinLose,
            playerStats = [new PVPCrimsonBattlePlayerStat { network_scene_id = Player.NetworkSceneId, new_rank = 3 }, new PVPCrimsonBattlePlayerStat { network_scene_id = other.NetworkSceneId }],
        });
        Assert.False(wayOut.Active);
        Assert.Empty(RankManager.ListTopPVPCharacterList);
        Assert.Equal(eAutoModeType.None, Global.GameManager.IngameSetting.AutoBattleMode);
        Assert.NotEmpty(TextOf("Duel/Own/Win"));
        FramesUntil(static () => Page.Transform.Find("Result")!.Owner.Active);
        Assert.True(Page.Transform.Find("Result/Box/Band/Won")!.Owner.Active);
    }

    private static string TextOf(string path) => Page.Transform.Find(path)!.Owner.GetComponent<TextGraphic>()!.Text;
}
