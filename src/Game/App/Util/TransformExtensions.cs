/*
 * Reaches children by index without failing on a bad one: both lookups ask IsValidChildIndex
 * before they call GetChild.
 */
using System.Diagnostics.CodeAnalysis;

namespace Extensions;

public static class TransformExtensions
{
    public static void SetLocalPositionY(this Transform self, float valueY) => self.LocalPosition = self.LocalPosition with { Y = valueY };

    /// <summary>None for a place that does not exist.</summary>
    public static Transform? FindChild(this Transform instance, int index) => instance.IsValidChildIndex(index) ? instance.GetChild(index) : null;

    /// <summary>
    /// Null for an index outside the children, so callers need no check of their own beforehand.
    /// </summary>
    public static T? FindChildComponent<T>(this Transform instance, int index) where T : class =>
        instance.IsValidChildIndex(index) ? instance.GetChild(index).GetComponent<T>() : null;

    /// <summary>
    /// The target is tested first, so a missing one gives false before its ChildCount is read.
    /// </summary>
    public static bool IsValidChildIndex([NotNullWhen(true)] this Transform? target, int index) =>
        target && index >= 0 && index < target.ChildCount;
}
