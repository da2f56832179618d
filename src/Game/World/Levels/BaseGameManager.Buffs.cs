/*
 * Turns pushes about two kinds of buff into changes on their owner, both through TakeBuff, which
 * differs for them only in the create function it is given.
 */
using MultiGame;

namespace Game;

// Buffs last from the push that brings them to the one that takes them; that one names the minimum date.
public partial class BaseGameManager
{
    public void OnNetBuffState(int sceneId, StatBuff buff) =>
        TakeBuff(sceneId, buff.buffId, buff.casterNetworkSceneId, buff.endTime, owner => BuffInfoHelper.Create(owner, buff));

    public void OnNetActiveBuffState(int sceneId, ActiveBuff buff) =>
        TakeBuff(sceneId, buff.buffId, buff.casterNetworkSceneId, buff.endTime, owner => BuffInfoHelper.Create(owner, buff));

    private static void TakeBuff(int sceneId, int buffId, int casterId, DateTime endTime, Func<Commander, BuffInfo?> create)
    {
        if (Find<Commander>(sceneId) is not { } owner) return;
        // Checked before create is called, since a removal needs only the buff's ID.
        if (endTime == DateTime.MinValue)
        {
            owner.Battle.RemoveBuff(buffId);
            return;
        }
        if (create(owner) is not { } info) return;
        // The end date becomes the seconds left: an end 2.5 seconds after Now gives 2.5.
        info.lifeTime = (float)(endTime - NetworkDevice.Now).TotalSeconds;
        info.caster = Find<Commander>(casterId);
        owner.Battle.AddBuff(info, true);
    }
}
