namespace Game;

/// <summary>Whether a character is shown as itself.</summary>
public enum CharacterKnownState
{
    Known = 0,
    Unknown = 1,
}
