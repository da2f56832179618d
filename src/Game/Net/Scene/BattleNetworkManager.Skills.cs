/*
 * Asks the channel for each skill of the own character and carries out the answer. Every Send
 * method hands AskForSkill a request and an action; AskForSkill waits for the reply, checks that
 * the world and the character are still there, and runs the action. The action runs on a refusal
 * too, so each one tests the reply's code itself. Charging and channeling take two requests, one
 * on press and one on release.
 */
using MultiGame;
using ZozivuVIR;

namespace Game;

// The own character's skills. The channel decides whether one begins; a yes arrives here and starts it.
public partial class BattleNetworkManager
{
    public Task<bool> SendPlayerUseDevelopSkill(Commander commander, Skill skill, short skillFamilyID) => AskForSkill(
        commander, channel => channel.PlayerDevelopSkill_OnTouchPhaseBegan(commander.NetworkSceneId, skillFamilyID), (battle, reply) =>
        {
            if (reply.ret__ == eSERVER_ERROR.SUCCESS) battle.UseDevelopSkill(skill, skillFamilyID, reply.setCoolTime);
        });

    /// <summary>
    /// The link count goes to the channel and to the battle; nextSkill stays with this client and
    /// is used only on a yes.
    /// </summary>
    public Task<bool> SendPlayerUseCallSkill(Commander commander, Skill skill, int nextSkill, short skillFamilyID, byte skillLinkCount) => AskForSkill(
        commander, channel => channel.PlayerCallSkill_OnTouchPhaseBegan(commander.NetworkSceneId, skillFamilyID, skillLinkCount), (battle, reply) =>
        {
            if (reply.ret__ == eSERVER_ERROR.SUCCESS) battle.UseCallSkill(skill, nextSkill, skillFamilyID, skillLinkCount, reply.setCoolTime);
        });

    /// <summary>Who has let go meanwhile does not begin.</summary>
    public Task<bool> SendPlayerBeginChargingSkill(Commander commander, Skill skill, short skillFamilyID) => AskForSkill(
        commander, channel => channel.PlayerChargingSkill_OnTouchPhaseBegan(commander.NetworkSceneId, skillFamilyID), (battle, reply) =>
        {
            // The condition below is asked after the reply has come: the lock must still be set,
            // and for this same skill. Otherwise even a SUCCESS is not applied and the caller gets
            // false.
            if (reply.ret__ == eSERVER_ERROR.SUCCESS) battle.BeginChargingSkill(skill, skillFamilyID, reply.startTime);
        }, battle => battle.skillLock && battle.verifyingSkill == skill);

    /// <summary>The channel names the skill that the charge has grown to.</summary>
    public Task<bool> SendPlayerEndChargingSkill(Commander commander, Skill skill, short skillFamilyID) => AskForSkill(
        commander, channel => channel.PlayerChargingSkill_OnTouchPhaseEnded(commander.NetworkSceneId, skillFamilyID), static (battle, reply) =>
        {
            // The skill is looked up by the id in the reply, as it may differ from the one asked
            // for. Codes other than these three leave the charge untouched here.
            if (reply.ret__ == eSERVER_ERROR.SUCCESS) battle.EndChargingSkill(battle.FindSkill(reply.skillId), reply.setCoolTime, true);
            else if (reply.ret__ is eSERVER_ERROR.FAILURE or eSERVER_ERROR.FAILURE_IGNORE) battle.CancelCharging(true);
        });

    public Task<bool> SendPlayerBeginChannelingSkill(Commander commander, Skill skill, short skillFamilyID) => AskForSkill(
        commander, channel => channel.PlayerChannelingSkill_OnTouchPhaseBegan(commander.NetworkSceneId, skillFamilyID), (battle, reply) =>
        {
            if (reply.ret__ == eSERVER_ERROR.SUCCESS) battle.BeginChannelingSkill(skill, skillFamilyID, reply.startTime);
            else if (reply.ret__ == eSERVER_ERROR.FAILURE) battle.StopChanneling(skill);
        });

    public Task<bool> SendPlayerEndChannelingSkill(Commander commander, Skill skill, short skillFamilyID) => AskForSkill(
        commander, channel => channel.PlayerChannelingSkill_OnTouchPhaseEnded(commander.NetworkSceneId, skillFamilyID), (battle, reply) =>
        {
            // FAILURE breaks the channeling off, but FAILURE_IGNORE ends it in the regular way,
            // with the skill that was asked for and a cool time worked out here instead of the
            // channel's.
            if (reply.ret__ == eSERVER_ERROR.SUCCESS) battle.EndChannelingSkill(battle.FindSkill(reply.skillId), skillFamilyID, reply.setCoolTime);
            else if (reply.ret__ == eSERVER_ERROR.FAILURE) battle.StopChanneling(skill);
            else if (reply.ret__ == eSERVER_ERROR.FAILURE_IGNORE) battle.EndChannelingSkill(skill, skillFamilyID, CoolTimeFromNow(skill));
        });

    /// <summary>False without a yes. Who has left the world or the channel meanwhile hears nothing.</summary>
    private async Task<bool> AskForSkill<TReply>(
        Commander commander, Func<ServerPrx, ValueTask<TReply>> request, Action<CharacterBattle, TReply> apply, Func<CharacterBattle, bool>? stillWanted = null)
        where TReply : Reply<TReply, eSERVER_ERROR>, new()
    {
        // Kept in a local, since the property may give another channel or none after the wait, and
        // IsLost has to be asked of the one that got the request.
        if (MultiGameProxy is not { } channel) return false;
        try
        {
            var reply = await request(channel);
            // A lost connection is told elsewhere.
            if (channel.IsLost) return false;
            // The wait may outlast the level or the character, so both are checked again before
            // anything is touched. Without a stillWanted the comparison is null == false, which is
            // false, so such skills pass.
            if (Level.Instance.Live()?.IsMultiProxySafe() != true || !commander || stillWanted?.Invoke(commander.Battle) == false) return false;
            // PacketErrCheck gives true for an error, hence the negation.
            var isGranted = !NetworkException.PacketErrCheck(reply.ret__);
            apply(commander.Battle, reply);
            return isGranted;
        }
        catch (Exception error)
        {
            // Also catches what the action throws, so a granted skill whose start fails gives
            // false.
            NetworkException.PacketExceptionCheck(error);
            return false;
        }
    }

    /// <summary>
    /// A cool time of 8 at 12:00:00 gives 12:00:08; without a table entry it is the present moment.
    /// </summary>
    private static DateTime CoolTimeFromNow(Skill skill) => NetworkDevice.Now.AddSeconds(skill.Info._tblSkill?.coolTime ?? 0);
}
