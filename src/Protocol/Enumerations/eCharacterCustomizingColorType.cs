/// <summary>What a player can colour.</summary>
public enum eCharacterCustomizingColorType : byte
{
    None = 0,
    Skin = 1,
    Hair = 2,
}
