namespace Game;

public partial class Player
{
    /// <summary>A title that a player bears until a time of the server's clock.</summary>
    public sealed record TitleInfo(short titleId, DateTime expireDate);
}
