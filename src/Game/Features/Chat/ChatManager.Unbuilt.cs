namespace Game;

public sealed partial class ChatManager
{
    /// <summary>Reads what the character said and heard before.</summary>
    public void LoadChatContainer() => Unbuilt.Tell();

    public void InitDice() => Unbuilt.Tell();

    public void SendChattingMessage(string msg, eChatType type) => Unbuilt.Tell();
}
