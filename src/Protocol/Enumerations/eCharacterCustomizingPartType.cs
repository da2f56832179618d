/// <summary>What a player can choose of a body.</summary>
public enum eCharacterCustomizingPartType : byte
{
    None = 0,
    Head = 1,
    Hair = 2,
}
