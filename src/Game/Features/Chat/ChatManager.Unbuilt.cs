namespace Game;

public sealed partial class ChatManager
{
    /// <summary>Reads what the character said and heard before.</summary>
    public void LoadChatContainer() => Unbuilt.Tell();

    public void SendChattingMessage(string msg, eChatType type) => Unbuilt.Tell();

    /// <summary>Hears what is said in the party's room.</summary>
    public void SetPartyServerPrx(PartyServer partyServer) => Unbuilt.Tell();

    public void ReleasePartyServerPrx(PartyServer partyServer) => Unbuilt.Tell();

    /// <summary>Somebody with whom the player has whispered.</summary>
    public ChatUser? FindWhisperChatUserByName(string playerName) => Unbuilt.Answer<ChatUser?>(null);
}
