/*
 * Declares the requests around a stay in a channel, along with chat, skill settings and requests
 * of single modes. LoadingCompletedAsync joins the two directions: the client hands over its
 * callback and gets the owner and the objects in return, and later changes come as pushes. Each
 * request returns eSERVER_ERROR, which a caller checks before it relies on the out values.
 */
using System.Numerics;
using OutGame;
using Shared;

namespace MultiGame;

/// <summary>Entering, loading and leaving a channel; what its modes add.</summary>
partial interface Server
{
    /// <summary>The own character as the others see it.</summary>
    eSERVER_ERROR GetMyNetPlayer(out NetPlayer outMyNetPlayer);

    /// <summary>The channel pushes to <paramref name="roomClientCallback"/> from now on.</summary>
    eSERVER_ERROR LoadingCompletedAsync(ClientCallback roomClientCallback, out NetworkSceneId outOwnerNetworkSceneId,
        out List<NetObject> outNetworkObjects, out string outGuidForVoiceChat, out eChatType outChatType, out DateTime outNow);

    eSERVER_ERROR LeaveAsync();
    /// <summary>
    /// The portal's scene id is a plain int here and not a NetworkSceneId, so the compiler does not
    /// tell it from other numbers.
    /// </summary>
    eSERVER_ERROR TeleportWarp(Vector3 playerPosition, int portalNetworkSceneId);
    /// <summary>
    /// Sends only the text and the choice of audience; the name, class and level that OnChat shows
    /// have to be added on the server's side.
    /// </summary>
    eSERVER_ERROR ChatAsync(bool toParty, string msg);

    eSERVER_ERROR PlayerReady();
    eSERVER_ERROR PvEDailyDungeonRechargeEnterance();
    eSERVER_ERROR VelmarchUseSweep(out List<RewardInfo> outRewardInfoList);
    eSERVER_ERROR RequestWithdraw();
    /// <summary>
    /// The caller passes nothing and receives the value, so the die is rolled by the server.
    /// </summary>
    eSERVER_ERROR RandomDice(out byte outDiceValue);

    eSERVER_ERROR SkillEnchant(int id);
    eSERVER_ERROR PassiveEnchant(int id);
    /// <summary>
    /// The type says which set the ids belong to, so each set is saved with a request of its own.
    /// </summary>
    eSERVER_ERROR SkillAutoSetInfoSave(eSkillAutoSetType type, List<int> idList);
    [Waiting("The kind of game chooses the set.")]
    eSERVER_ERROR SkillAutoPVESetSelectedInfoSave(eSkillAutoSetType type);
    [Waiting("The kind of game chooses the set.")]
    eSERVER_ERROR SkillAutoPVPSetSelectedInfoSave(eSkillAutoSetType type);

    eSERVER_ERROR CreateMonsterAsync(int monsterID, short level, out NetMonster out_monster);
    eSERVER_ERROR GMInvisibleRequest(bool invisible);
    [Waiting("The console has requests of its own.", For = "Game")]
    eSERVER_ERROR CheatAsync(eCheatType cheatType, string msg);
    [Waiting("Nobody calls monsters into a preview.")]
    eSERVER_ERROR PreviewChannelRemoveAllMonsterAsync();
}
