namespace Game;

/// <summary>The connection to a channel.</summary>
public partial class MultiGameServer
{
    public void Leave() => Unbuilt.Tell();
}
