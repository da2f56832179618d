/*
 * Compares the slots that a season reward line draws with the parts its table row holds for the
 * player's class, using the shipped tables, for the first season of the honor battle and of the
 * crimson battle.
 */
using DB;
using DB.game.ranking;
using Game.Tests.Ui;
using Game.Tests.World.Commanders;
using TBL.RewardTable;

namespace Game.Tests.Features.Pvp;

public sealed class RewardListTests : UiHost
{
    [Fact]
    public void Whoever_may_win_a_season_reads_all_that_it_brings()
    {
        Data.GameTables.Open(ShippedContent, FramesUntil);
        Finish(Meadow.ReadTables());
        RecordHost.Player.character.class_type = eCharacterClassType.Varnoth;
        var list = Manager.OpenUI<UIPVPHonorRewardList>(false)!;
        list.Init(new t_pvp_honor_ranking());
        Frames(2);
        var line = list.Owner.GetComponentsInChildren<UIPVPCrimsonRewardSlot>()[0];
        foreach (var reward in TBL.PvpHonorBattle.SeasonReward.Array_[0].RewardID.Concat(TBL.PvpCrimsonBattle.SeasonReward.Array_[0].RewardID))
        {
            // One line shows all these rewards in turn, so slots left from the reward before would
            // spoil the count.
            line.SetReward(reward);
            var brings = FixedReward.Map_[reward].Parts(RecordHost.Player.class_type, Enum.GetValues<RewardKind>());
            Assert.Equal(brings.Count(), line.Owner.GetComponentsInChildren<RewardItemSlot>().Count);
        }
    }
}
