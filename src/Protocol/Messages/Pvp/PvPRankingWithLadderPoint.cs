namespace MultiGame;

/// <summary>How a player of a coming battle is ranked.</summary>
[Wire]
public partial struct PvPRankingWithLadderPoint
{
    public CharacterUid character_uid;
    public int rank;
    public int ladder_point;
}
