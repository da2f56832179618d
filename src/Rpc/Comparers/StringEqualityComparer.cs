namespace ZozivuVIR;

/// <summary>Compares text character by character; null and the empty text are the same key.</summary>
public readonly struct StringEqualityComparer : IEqualityComparer<string>
{
    public bool Equals(string? x, string? y) => string.IsNullOrEmpty(x) ? string.IsNullOrEmpty(y) : x == y;

    public int GetHashCode(string value) => value.GetHashCode();
}
