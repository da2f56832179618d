namespace OutGame;

/// <summary>The sign-in with an account of the Morvel platform.</summary>
[Wire(0x1F5F6E85)]
public partial class MorvelGamesAuth : AuthBase
{
    /// <summary>The credentials as one JSON text.</summary>
    public string json;
}
