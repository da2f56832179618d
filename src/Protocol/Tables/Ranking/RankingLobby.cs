namespace TBL.Ranking;

/// <summary>The rankings of the lobby.</summary>
[Sheet]
public sealed partial class RankingLobby
{
    [Key] public readonly short ID;
    public readonly ContentsType ContentsType; // the ranking shown by the row
    public readonly int Title_ID;
    public readonly bool LobbyDisplay_Show; // the row takes a slot of the ranking lobby
    public readonly int Message_ID;
}
