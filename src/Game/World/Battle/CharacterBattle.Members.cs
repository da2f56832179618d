namespace Game;

/// <summary>How a character fights, falls and rises.</summary>
public partial class CharacterBattle
{
    public bool IsDeathState => false;
}
