/*
 * Joins the chat callbacks of the lobby and of the field to the chat manager. HearLobby and
 * HearField hand their handlers to Pushes.Hear together with the on flag, and pass the callback
 * fields by ref so that the fields themselves can change. The handlers are static and find the
 * manager through Global.ChatManager when a push comes, so nothing is kept here.
 */
using DB.game.chat;
using ZozivuVIR;

namespace Game;

internal sealed class ChatPushes : FeaturePushes
{
    public override void HearLobby(OutGame.ClientCallbackOverride_ lobby, bool on)
    {
        Pushes.Hear(on, ref lobby.InitChatUseCountTables_Callback__, OnUseCounts);
        Pushes.Hear(on, ref lobby.InitOfflineWhisperList_Callback__, OnMissedWhispers);
        Pushes.Hear(on, ref lobby.OnWhisper_Callback__, OnWhisper);
        Pushes.Hear(on, ref lobby.OnChatFromServer_Callback__, OnNews);
    }

    public override void HearField(MultiGame.ClientCallbackOverride_ field, bool on) => Pushes.Hear(on, ref field.OnChat_Callback__, OnChat);

    private static void OnUseCounts(List<t_chat_use_count> counts, Current _) => Global.ChatManager.SetGradeList(counts);

    /// <summary>
    /// Whispers that were missed keep the send_date they carry, while a live one in OnWhisper is
    /// stamped with NetworkDevice.Now as it arrives.
    /// </summary>
    private static void OnMissedWhispers(List<t_whisper> whispers, Current _)
    {
        foreach (var whisper in whispers) Global.ChatManager.OnNetWhisper(whisper.sender_uid, whisper.sender_name, whisper.message, whisper.send_date);
    }

    private static void OnWhisper(CharacterUid uid, string name, string text, Current _) => Global.ChatManager.OnNetWhisper(uid, name, text, NetworkDevice.Now);

    /// <summary>What somebody made or raised is announced by the feature that it belongs to.</summary>
    private static void OnNews(eChatType type, CharacterUid uid, string name, eCharacterClassType classType, short level, string text, Current _)
    {
        if (type is not (eChatType.GuardianGradeUp or eChatType.ItemConvert))
            Global.ChatManager.OnChannelChat(type, uid, name, classType, level, text, normalText: true);
    }

    /// <summary>
    /// The room is not passed on, so the manager gets the kind of channel but not which one the
    /// line came from.
    /// </summary>
    private static void OnChat(
        eChatType type, ChannelUid room, CharacterUid uid, string name, eCharacterClassType classType, short level, string text, Current _) =>
        Global.ChatManager.OnChannelChat(type, uid, name, classType, level, text, normalText: true);
}
