namespace ZozivuVIR;

/// <summary>Compares 64-bit keys of maps without a detour over the default comparer.</summary>
public readonly struct LongEqualityComparer : IEqualityComparer<long>
{
    public bool Equals(long x, long y) => x == y;

    public int GetHashCode(long value) => (int)value ^ (int)(value >> 32);
}
