namespace Game;

/// <summary>Holds the newest line of the chat on the page over the world.</summary>
public partial class UIMiniChattingHUD : UIHUD
{
    public UIMiniChatting? _miniChatting;

    public void RefreshNotRead() => _miniChatting.Live()?.RefreshNotRead();
}
