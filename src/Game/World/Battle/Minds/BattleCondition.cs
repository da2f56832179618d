namespace AI;

/// <summary>A condition on a fight.</summary>
public sealed class BattleCondition
{
    public eBattleConditionType conditionType = eBattleConditionType.HealthPointRatio;
    public eBattleConditionCompareType compareType = eBattleConditionCompareType.LessEqual;
    public float compareValue = 0.5f;

    /// <summary>The place from which distances are measured.</summary>
    public string basisAnchorName = "";
    public Transform? basisAnchorTransform;
}
