namespace ZozivuVIR;

/// <summary>Compares unsigned 32-bit keys of maps without a detour over the default comparer.</summary>
public readonly struct UIntEqualityComparer : IEqualityComparer<uint>
{
    public bool Equals(uint x, uint y) => x == y;

    public int GetHashCode(uint value) => (int)value;
}
