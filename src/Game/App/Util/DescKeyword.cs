namespace Game;

/// <summary>What tags in descriptions can stand for.</summary>
public enum DescKeyword
{
    None = 0,
    CharacterName = 1,
    Max = 2,
}
