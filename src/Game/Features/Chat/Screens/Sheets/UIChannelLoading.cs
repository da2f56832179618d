namespace Game;

/// <summary>Stands over the lines while the player changes to another channel.</summary>
public sealed partial class UIChannelLoading : ChatSheet
{
    public void Open() => Show();
}
