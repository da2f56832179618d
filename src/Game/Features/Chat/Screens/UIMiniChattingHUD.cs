namespace Game;

/// <summary>Holds the newest line of the chat on the page over the world.</summary>
public partial class UIMiniChattingHUD : UIHUD
{
    [UIAutoLinkByName(true, "MiniChatting")] public UIMiniChatting? _miniChatting;

    public void RefreshNotRead() => _miniChatting.Live()?.RefreshNotRead();

    protected override void OnCreated() => UIAutoLinkHelper.AutoLink(this);
}
