namespace Game;

/// <summary>Holds the newest line of the chat where there is no world. Nothing opens it: one chats in the world.</summary>
public partial class UIMiniChattingWidget : UIWidget
{
    public UIMiniChatting? _miniChatting;

    public void RefreshNotRead() => _miniChatting.Live()?.RefreshNotRead();
}
