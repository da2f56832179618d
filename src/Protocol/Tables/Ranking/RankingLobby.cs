namespace TBL.Ranking;

/// <summary>The rankings of the lobby.</summary>
[Sheet]
public sealed partial class RankingLobby
{
    [Key] public readonly short ID;
    /// <summary>The ranking shown by the row.</summary>
    public readonly ContentsType ContentsType;
    public readonly int Title_ID;
    /// <summary>The row takes a slot of the ranking lobby.</summary>
    public readonly bool LobbyDisplay_Show;
    public readonly int Message_ID;
}
