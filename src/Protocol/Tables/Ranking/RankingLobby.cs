namespace TBL.Ranking;

/// <summary>The rankings of the lobby.</summary>
[Sheet]
public sealed partial class RankingLobby
{
    [Key] public readonly short ID;
    public readonly ContentsType ContentsType;
    public readonly int Title_ID;
    public readonly bool LobbyDisplay_Show;
    public readonly int Message_ID;
}
