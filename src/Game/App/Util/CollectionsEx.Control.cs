namespace Game;

public static partial class CollectionsEx
{
    /// <summary>Whether a loop goes on.</summary>
    public enum ForEachControl
    {
        Keep = 0,
        Stop = 1,
    }

    public delegate ForEachControl ForEachAction<in T>(T element);
}
