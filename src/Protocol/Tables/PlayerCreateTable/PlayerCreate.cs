namespace TBL.PlayerCreateTable;

/// <summary>A class as the creation screens present it.</summary>
[Sheet]
public sealed partial class PlayerCreate
{
    [Key] public readonly int index;
    public readonly eCharacterClassType ClassType;
    public readonly bool SlotOpen; // the class is offered
    public readonly int Name; // text id of the class name
    public readonly int Description; // message id of the class story
    public readonly int ControlLevel; // difficulty: the number of difficulty marks lit, from the first
    public readonly int Attack_Level; // attack gauge value
    public readonly int Defence_Level; // defence gauge value, shown as value / 50
    public readonly int Hp_Level; // health gauge value, shown as value / 50
    public readonly int Critical_Level; // critical gauge value, shown as value / 50
    // Resource path of the class intro that the creation screen loads and plays for the chosen class.
    public readonly string SelectVideoResourcePath;
    public readonly string A_VideoResourcePath; // video played by the first video button of the class
    public readonly string B_VideoResourcePath; // video played by the second video button
    public readonly string C_VideoResourcePath; // video played by the third video button
}
