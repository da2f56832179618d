namespace ZozivuVIR;

/// <summary>Compares 16-bit keys of maps without a detour over the default comparer.</summary>
public readonly struct ShortEqualityComparer : IEqualityComparer<short>
{
    public bool Equals(short x, short y) => x == y;

    public int GetHashCode(short value) => value;
}
