/// <summary>How a condition compares.</summary>
public enum eBattleConditionCompareType
{
    None = -1,
    /// <summary>
    /// Zero is a real comparison here: a field left at its default means Equal, not None.
    /// </summary>
    Equal = 0,
    LessEqual = 1,
    GreaterEqual = 2,
    NotEqual = 3,
    Less = 4,
    Greater = 5,
    IsTrue = 6,
    IsFalse = 7,
    Multiple = 8,
}
