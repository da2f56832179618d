namespace Game;

/// <summary>How a character fights, falls and rises.</summary>
public partial class CharacterBattle : CharacterModule
{
    public bool IsDeathState => false;
}
