namespace Engine;

/// <summary>Names whatever their case, several separated by commas for flags, or the number.</summary>
internal sealed class EnumReader<T> : ValueReader<T> where T : struct, Enum
{
    public override bool TryRead(in AuthoredValue value, ref T field)
    {
        if (!Enum.TryParse<T>(value.Text, ignoreCase: true, out var read)) return false;
        field = read;
        return true;
    }
}
