namespace Engine;

/// <summary>Values that are written as one text.</summary>
internal sealed class TextReader<T>(TextParser<T> parse) : ValueReader<T>
{
    public override bool TryRead(in AuthoredValue value, ref T field)
    {
        if (!parse(value.Text, out var read)) return false;
        field = read;
        return true;
    }
}
