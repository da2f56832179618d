namespace Game;

public sealed partial class CharacterAppearanceInfo
{
    /// <summary>Where a part comes from. Costumes cover the others of their slot.</summary>
    public enum PartsType
    {
        EquipItem = 0,
        Costume = 1,
        Customizing = 2,
    }
}
