namespace ZozivuVIR;

/// <summary>Compares 32-bit keys of maps without a detour over the default comparer.</summary>
public readonly struct IntEqualityComparer : IEqualityComparer<int>
{
    public bool Equals(int x, int y) => x == y;

    public int GetHashCode(int value) => value;
}
