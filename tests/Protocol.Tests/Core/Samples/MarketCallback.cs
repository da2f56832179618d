/*
 * Declares the sample callback that Market.Join takes: two operations with an answer, and three
 * one-way ones without.
 */
using ZozivuVIR;

namespace Samples;

/// <summary>Gives code 0 when a call is lost.</summary>
[Interface(0x4CBE3A6E)]
interface MarketCallback
{
    bool PingAsync();
    Code OnInvite(string name, out Mood outMood);
    [OneWay] void OnUpdateBattlePower(NetworkSceneId networkSceneId, int battlePower);
    [OneWay] void OnNoneNotifyNetworkClosed();
    [OneWay] void OnGameUpdate(Signal? gameUpdate, List<Signal> others);
}
