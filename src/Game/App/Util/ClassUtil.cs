namespace Game;

public static class ClassUtil
{
    /// <summary>Passes a comparison where a comparer is asked for.</summary>
    public sealed class Comparer<T>(Comparison<T> comparison) : IComparer<T>
    {
        public int Compare(T? x, T? y) => comparison(x!, y!);
    }
}
