namespace Game;

/// <summary>Compares and hashes numbers by themselves.</summary>
public sealed class IntComparer : IEqualityComparer<int>
{
    public bool Equals(int x, int y) => x == y;

    public int GetHashCode(int x) => x;
}
