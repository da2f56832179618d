/// <summary>Who challenged whom.</summary>
public enum ePvpCrimsonBattleChallengeType : short
{
    None = 0,
    Attack = 1,
    Defense = 2,
}
