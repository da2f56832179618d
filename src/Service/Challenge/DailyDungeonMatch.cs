/*
 * Runs a timed dungeon that is won once _done reaches Objective. Start counts an entry for those
 * present and tells the clients the goal. Used and Fell filter what counts for the dungeon's type
 * and lead to Advance, which alone raises _done and ends the match. Pay and Tell both derive their
 * reward index from Grade, so the reward given and the one shown agree.
 */
using DB.game;
using MultiGame;
using OutGame;
using TBL.Buff;
using TBL.PveDailyDungeon;

namespace Service;

/// <summary>An errand against time. Whoever falls has lost, and the sooner it is done, the more it pays.</summary>
internal sealed class DailyDungeonMatch(FieldChannel channel, DungeonPlayInfo play) : Match(channel)
{
    private const int BestGrade = 3;

    private readonly DailyDungeonTotalInfo _kind = DailyDungeonTotalInfo.Map_[play.DailyDungeonType];
    private readonly BaseValue _rules = BaseValue.Array_[0];
    private int _done;

    protected override TimeSpan? Limit => TimeSpan.FromSeconds(_kind.CheckClearTime[^1]);

    protected override int? LastSeconds => 0;

    protected override bool WaitsForReady => true;

    /// <summary>In the cellar and under the pines things count, at the lens grinder's whoever objects.</summary>
    private int Objective => play.DailyDungeonType == eDailyDungeonType.MagicLab ? _rules.MagicLab_ObjectiveQuantity : Channel.Things.Usable;

    /// <summary>
    /// Finds the first limit that the elapsed whole seconds meet: with limits 60, 120 and 180, a
    /// run of 60.9 seconds has grade 3 and one of 90 has grade 2, which Pay turns into ClearReward
    /// index 1.
    /// </summary>
    private int Grade => BestGrade - Math.Clamp(Array.FindIndex(_kind.CheckClearTime, limit => (int)(Ended - Began).TotalSeconds <= limit), 0, BestGrade - 1);

    protected override void Start()
    {
        foreach (var one in Participants.Where(static one => one.IsPresent))
            one.Player.Do(deed => deed.Of(one.Character).Count(eResetDateType.PvePlayCount, deed.Now.Date.AddDays(1), (int)ePveType.DailyDungeon));
        Channel.Tell(client => client.OnStartPVEDailyDungeon(play.DailyDungeonType, play.ID, Objective, Began));
    }

    public override Rising? RisingOf(FieldSession fallen, bool isPaid) => null;

    public override void Used(int thing)
    {
        if (play.DailyDungeonType != eDailyDungeonType.MagicLab) Advance();
    }

    public override void Fell(Monster monster)
    {
        if (play.DailyDungeonType != eDailyDungeonType.MagicLab || monster.IsOfThePlace) return;
        // Counts first, since this kill may end the match and then nothing cracks. With an
        // Objective of 30 the divisor is 11, so it cracks at 11 and 22; the added 1 puts the third
        // multiple past the goal.
        Advance();
        // The lens cracks twice: one holds it with both hands, safe and helpless.
        if (State == MatchState.Playing && _done % (Objective / 3 + 1) == 0) Crack();
    }

    protected override void Pay(Participant who, eGameResult result, Hand hand, List<RewardInfo> rewards)
    {
        if (result != eGameResult.GameResult_Win) return;
        var reward = hand.Reward(eRewardReasonType.PveDailyDungeonClear);
        reward.AddFixed(play.ClearReward[BestGrade - Grade]);
        rewards.Add(reward.Shown);
    }

    protected override GameEndBase Tell(Participant who, eGameResult result, List<RewardInfo> rewards) =>
        new PVEDailyDungeonGameEnd { result = result, ClearRewardIndex = BestGrade - Grade, RewardInfoList = rewards, EndTime = Ended };

    private void Advance()
    {
        if (State != MatchState.Playing) return;
        // The lambda captures this copy, not the field, and so reports this step's number. It
        // counts up from 1.
        var done = ++_done;
        Channel.Tell(client => client.OnGameUpdate(new PVEDailyDungeonUpdate { RemainObjectiveQuantity = done }));
        if (_done >= Objective) End(eGameResult.GameResult_Win);
    }

    private void Crack()
    {
        Channel.Tell(client => client.OnPVEDailyDungeonMagicLabWarningNotify(_rules.MagicLab_WarningMessageID, _rules.MagicLab_WarningDurationSeconds));
        if (!BuffInfo.Map_.TryGetValue(_rules.MagicLab_InvincibleBuffID, out var shelter)) return;
        // Passes only the difference to the buff's own lifeTime: a rule of 8 against a lifeTime of
        // 5 gives 3.
        foreach (var member in Channel.Members) member.Hero.Buffs.Receive(shelter, member.Hero, new BuffGain(0, 0, _rules.MagicLab_InvincibleBuffTime - shelter.lifeTime));
    }
}
