namespace TBL.PlayerCreateTable;

/// <summary>A class as the creation screens present it.</summary>
[Sheet]
public sealed partial class PlayerCreate
{
    [Key] public readonly int index;
    public readonly eCharacterClassType ClassType;
    /// <summary>The class is offered.</summary>
    public readonly bool SlotOpen;
    /// <summary>Text id of the class name.</summary>
    public readonly int Name;
    /// <summary>Message id of the class story.</summary>
    public readonly int Description;
    /// <summary>Difficulty: the number of difficulty marks lit, from the first.</summary>
    public readonly int ControlLevel;
    /// <summary>Attack gauge value.</summary>
    public readonly int Attack_Level;
    /// <summary>Defence gauge value, shown as value / 50.</summary>
    public readonly int Defence_Level;
    /// <summary>Health gauge value, shown as value / 50.</summary>
    public readonly int Hp_Level;
    /// <summary>Critical gauge value, shown as value / 50.</summary>
    public readonly int Critical_Level;
    // Resource path of the class intro that the creation screen loads and plays for the chosen class.
    public readonly string SelectVideoResourcePath;
    /// <summary>Video played by the first video button of the class.</summary>
    public readonly string A_VideoResourcePath;
    /// <summary>Video played by the second video button.</summary>
    public readonly string B_VideoResourcePath;
    /// <summary>Video played by the third video button.</summary>
    public readonly string C_VideoResourcePath;
}
