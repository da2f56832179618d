namespace Game;

public static class SortUtil
{
    /// <summary>
    /// Compares one key of two things. True when it decides their order, −1 or 1; a comparer goes on to its next key otherwise.
    /// </summary>
    public static bool Compare<T>(T value, T compareValue, bool ascending, out int result) where T : struct, IComparable<T>
    {
        result = Math.Sign(value.CompareTo(compareValue));
        if (!ascending) result = -result;
        return result != 0;
    }
}
