/*
 * Receives what the server pushes about chat, presence and party invitations, and hands it to the
 * managers and windows concerned. Ordinary lines go to ChatManager.OnChannelChat, while news of
 * awakenings and converted items becomes announcements through SystemLine. Live and stored
 * whispers meet in ChatManager.OnNetWhisper and differ only in where their time comes from. An
 * invitation comes with a callback that carries the answer back, so each path through
 * OnInviteWaitingRoom either hands it on or calls it.
 */
using System.Globalization;
using DB.game.chat;
using OutGame;
using TBL.ItemConvert;
using TBL.ItemTable;
using TBL.MessagePopupTable;
using UIExtension;
using ZozivuVIR;

namespace Game;

// Who speaks, who is there and who invites.
public partial class BaseNetworkManager
{
    private void OnChat(
        eChatType chatType, ChannelUid room_index, CharacterUid character_uid, string player_name, eCharacterClassType class_type, short character_level, string msg,
        Current _) => Global.ChatManager.OnChannelChat(chatType, character_uid, player_name, class_type, character_level, msg, normalText: true);

    /// <summary>Two kinds of lines tell what somebody won: they become announcements.</summary>
    private void OnChatFromServer(
        eChatType chatType, CharacterUid character_uid, string name, eCharacterClassType classType, short character_level, string msg, Current _)
    {
        switch (chatType)
        {
            case eChatType.GuardianGradeUp:
                // For this kind msg is data for the popup, not talk; the sentence for the chat
                // comes back through the out parameter.
                GuardianAwakenManager.OpenPopupAwaken(character_uid, name, msg, out var awakening);
                SystemLine(awakening);
                break;
            case eChatType.ItemConvert:
                // Here msg is the recipe's id in digits, such as "17". Text that is no number is
                // dropped without an announcement.
                if (int.TryParse(msg, NumberStyles.Integer, CultureInfo.InvariantCulture, out var recipe)) AnnounceConvert(recipe, character_uid, name);
                break;
            default:
                Global.ChatManager.OnChannelChat(chatType, character_uid, name, classType, character_level, msg, normalText: true);
                break;
        }
    }

    private void AnnounceConvert(int recipe, CharacterUid character_uid, string name)
    {
        // Somebody else's conversion changes what an open convert scene shows for this recipe, so
        // the scene is told to refresh. The player's own is left out here.
        if (!IsOwn(character_uid) && Global.UIManager.GetCurScene() is UIItemConvertScene scene) scene.SetNeedRefreshCount(recipe);
        SystemLine(FindConvert(recipe) is { } row ? ShowItemConvertMsgPopup(row.NotifyPopupID, row.ConvertItemID, character_uid, name) : "");
    }

    /// <summary>
    /// Looks through the tables in this order and takes the first hit, so an id found in two of
    /// them gets the row of the earlier. Null when none has it.
    /// </summary>
    private static (int NotifyPopupID, int ConvertItemID)? FindConvert(int id) =>
        ConvertInfo.Map_.TryGetValue(id, out var row) ? (row.NotifyPopupID, row.ConvertItemID)
        : ConvertInfoField.Map_.TryGetValue(id, out var field) ? (field.NotifyPopupID, field.ConvertItemID)
        : ConvertInfoField2.Map_.TryGetValue(id, out var field2) ? (field2.NotifyPopupID, field2.ConvertItemID)
        : ConvertInfoField3.Map_.TryGetValue(id, out var field3) ? (field3.NotifyPopupID, field3.ConvertItemID)
        : ConvertInfoField4.Map_.TryGetValue(id, out var field4) ? (field4.NotifyPopupID, field4.ConvertItemID)
        : null;

    /// <summary>The announcement of an item that somebody made; the others see it as a popup, too.</summary>
    private static string ShowItemConvertMsgPopup(int notifyPopupID_, int convertItemID_, CharacterUid character_uid_, string name_)
    {
        // An id below 1 means that the recipe is not announced: no popup, and an empty text.
        if (notifyPopupID_ < 1) return "";
        var text = "";
        if (MessagePopup.Map_.TryGetValue(notifyPopupID_, out var popup) && Global.DataManager.IsMessageFromID(popup.ContentMsgID)
            && Item.Map_.TryGetValue(convertItemID_, out var item))
        {
            var colour = Const.ItemGradeColor.GetGraedColor(item.Grade).ToHex();
            // The sentence gets the item first, coloured by its grade, and the maker's name
            // second.
            text = Text(popup.ContentMsgID, $"<color=#{colour}>{TextExtension.GetText(item.Name)}</color>", name_);
        }
        // Whoever made the item gets only the returned text, for the chat line.
        if (!IsOwn(character_uid_)) Global.UIManager.OpenMsgPopupWithItem(notifyPopupID_, text, convertItemID_, MsgPopupRewardType.Item);
        return text;
    }

    private static bool IsOwn(CharacterUid character) => character == Global.DataManager.GameDataTable.character_uid;

    /// <summary>
    /// A live whisper brings no time of its own, so the moment of arrival by the server's clock
    /// counts.
    /// </summary>
    private void OnNetWhisper(CharacterUid character_uid, string name, string msg, Current _) =>
        Global.ChatManager.OnNetWhisper(character_uid, name, msg, NetworkDevice.Now);

    /// <summary>
    /// Whispers sent while the player was away keep the time at which they were sent, so LastTime
    /// of a conversation reflects that and not the login.
    /// </summary>
    private void OnNetInitOfflineWhisperList(List<t_whisper> whisperList, Current _)
    {
        foreach (var whisper in whisperList)
            Global.ChatManager.OnNetWhisper(whisper.sender_uid, whisper.sender_name, whisper.message, whisper.send_date);
    }

    private void OnNotifier(eNotifierType type, NotifierInfo info, Current _)
    {
        // Every state but Offline counts as online. Notifier types other than Guild and Friend
        // change nothing.
        var isOnline = info.state != eOnlineState.OnlineState_Offline;
        if (type == eNotifierType.Guild) GuildManager.UpdateGuildMemberOnlineState(info.character_uid, isOnline);
        else if (type == eNotifierType.Friend) FriendManager.UpdateFriendOnlineState(info.character_uid, isOnline);
    }

    private void OnNetRejoinWaitingRoom(WaitingRoomChannel.WaitingRoomChannelBase party_info, WaitingRoomChannel.ServerPrx server_prx, Current _) =>
        Global.PartyManager.SetRejoinParty(party_info, server_prx);

    /// <summary>
    /// With invitations blocked, or when the window does not open, the answer is a rejection at
    /// once. Otherwise the window gets the callback and owes the answer; the guid lets a later
    /// cancellation name the same invitation.
    /// </summary>
    private void OnInviteWaitingRoom(
        string guid, WaitingRoomChannel.WaitingRoomChannelBase party_info, ClientCallbackDisp_.Delegate_OnInviteWaitingRoom__out__? return_action__, Current _)
    {
        // An invitation that nobody can see would keep the inviter waiting.
        if (!UIPartyInviteMessage.IsInviteBlock() && Global.UIManager.OpenUI<UIPartyInviteMessage>(false).Live() is { } message)
            message.SetInviteInfo(guid, party_info, return_action__);
        else return_action__?.Invoke(eSERVER_ERROR.GAME_INVITE_FAILURE_REASON_REJECT, MultiGame.eInviteReason.Reject);
    }

    /// <summary>
    /// Without an open invitation window there is nothing to cancel, and the push is ignored.
    /// </summary>
    private void OnCancelInviteWaitingRoom(string guid, Current _) => Global.UIManager.GetUI<UIPartyInviteMessage>().Live()?.OnCancelInviteParty(guid);
}
