using MultiGame;
using ZozivuVIR;

namespace Game;

// Buffs last from the push that brings them to the one that takes them; that one names the minimum date.
public partial class BaseGameManager
{
    public void OnNetBuffState(int sceneId, StatBuff buff) => TakeBuff(sceneId, buff.buffId, buff.casterNetworkSceneId, buff.endTime, info =>
    {
        foreach (var stat in (StatInfo?[])[buff.statInfo_01, buff.statInfo_02])
            if (stat is { type: not eStatType.None }) info.statInfos.Add(stat.CopyTable()!);
    });

    public void OnNetActiveBuffState(int sceneId, ActiveBuff buff) =>
        TakeBuff(sceneId, buff.buffId, buff.casterNetworkSceneId, buff.endTime, info => info.activeBuffInfo = buff.activeBuffInfo.CopyTable()!);

    private static void TakeBuff(int sceneId, int buffId, int casterId, DateTime endTime, Action<BuffInfo> fill)
    {
        if (Find<Commander>(sceneId) is not { Battle: { } battle } owner) return;
        if (endTime == DateTime.MinValue)
        {
            battle.RemoveBuff(battle.BuffList.Find(pair => pair.Key.TableIDX == buffId).Key);
            return;
        }
        if (BuffInfoHelper.Create(owner, buffId) is not { } info) return;
        fill(info);
        info.lifeTime = (float)(endTime - NetworkDevice.Now).TotalSeconds;
        info.endTime = endTime;
        info.caster = Find<Commander>(casterId);
        battle.AddBuff(info, true);
    }
}
