namespace Game;

// What is said in the channel stands above whoever said it.
public sealed partial class IngameHudManagerWidget
{
    private const float SecondsOfChat = 3;
    private const string VoiceTag = "<voice>";

    public void OnChannelChatLocal(ChatMessage chatMessage)
    {
        if (chatMessage.character_uid == 0 || !IsHeardHere(chatMessage.chatType)) return;
        if (Level.Instance.Live()?.CommanderMgr.Live()?.FindCommanderByUID(chatMessage.character_uid) is not { } speaker) return;
        ShowBubble(speaker, chatMessage.message.Contains(VoiceTag) ? "" : ChatText.Show(chatMessage), SecondsOfChat);
    }

    /// <summary>Guilds speak at home, parties where they fight.</summary>
    private static bool IsHeardHere(eChatType type) => type switch
    {
        eChatType.Local => true,
        eChatType.Guild => Global.GameManager.IngameSetting.WorldType == eWorldType.Guild,
        eChatType.Party => Global.GameManager.IngameSetting.World.PartySize > 0,
        _ => false,
    };
}
