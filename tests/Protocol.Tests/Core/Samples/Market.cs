/*
 * Declares sample operations whose arguments and out parameters range over enumerations, lists,
 * structures and nullable messages, next to the returned Code. Join takes a callback and gives
 * back a further Market. Transform is one-way, so its caller gets no answer.
 */
using ZozivuVIR;

namespace Samples;

/// <summary>Throws when a call is lost.</summary>
[Interface(0x6D819AB8, ThrowsWhenLost = true)]
interface Market
{
    Code VelmarchUseSweep();
    Code BossDictionaryReward(int monsterID, bool isHard, int rewardLevel);
    Code CancelTrade(TradeUid tradeUid, Gem tradeType);
    Code AchievementCompleted(List<int>? achievement_list, bool is_all_level_accept);
    Code Search(string name, Signal? signal, List<Signal> signals, Step[]? steps, Route route, DateTime date,
        [StartsAs(Mood.Angry)] out Mood outMood, out Bag outBag, out List<Signal> outSignals, out string outName, out int[]? outIds, out Route outRoute);
    Code Join(MarketCallback callback, out Market outMarket);
    [OneWay] void Transform(Step transform);
}
