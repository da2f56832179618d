namespace Game;

/// <summary>With which lines people have led the character to their shops and services since it came into play.</summary>
internal sealed class HeardTalk
{
    public HashSet<int> Lines { get; } = [];
}
