namespace Game;

/// <summary>The languages of a <see cref="StringTable"/>.</summary>
public enum Langauge
{
    Korean = 1,
    English = 2,
}
