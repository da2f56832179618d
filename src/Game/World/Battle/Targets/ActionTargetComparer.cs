/*
 * Sorts targets by falling score, a null counting as 0.
 */
namespace Game;

/// <summary>The best target first.</summary>
public sealed class ActionTargetComparer : IComparer<ActionTarget>
{
    /// <summary>
    /// Scores 5 and 3 compare as 3 to 5, which is negative, so 5 leads.
    /// </summary>
    public int Compare(ActionTarget? x, ActionTarget? y) => (y?.TargetScore ?? 0).CompareTo(x?.TargetScore ?? 0);
}
