namespace TBL.Guardian;

/// <summary>The guardians that a random group can give, and their chances.</summary>
public sealed class GuardianRandomInfo(int guardianRandomGroupId, int totalProbability)
{
    public readonly int guardianRandomGroupId = guardianRandomGroupId;

    /// <summary>The sum of all weights, also of those whose guardian is missing.</summary>
    public readonly int totalProbability = totalProbability;

    public readonly List<(Guardian Guardian, float Probability)> guardianRandomList = [];
}
