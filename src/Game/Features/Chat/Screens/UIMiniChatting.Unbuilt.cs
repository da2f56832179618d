namespace Game;

/// <summary>The newest line of the chat, and how many others nobody has read.</summary>
public partial class UIMiniChatting : Component
{
    public void RefreshNotRead() => Unbuilt.Tell();
}
