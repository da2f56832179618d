namespace TBL.PlayerCreateTable;

/// <summary>A class as the creation screens present it.</summary>
[Sheet]
public sealed partial class PlayerCreate
{
    [Key] public readonly int index;
    public readonly eCharacterClassType ClassType;
    public readonly bool SlotOpen;
    public readonly int Name;
    public readonly int Description;
    public readonly int ControlLevel;
    public readonly int Attack_Level;
    public readonly int Defence_Level;
    public readonly int Hp_Level;
    public readonly int Critical_Level;
    public readonly string SelectVideoResourcePath;
    public readonly string A_VideoResourcePath;
    public readonly string B_VideoResourcePath;
    public readonly string C_VideoResourcePath;
}
