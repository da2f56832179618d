namespace TBL.PlayerPassive;

/// <summary>Where the skill page shows a passive skill.</summary>
[Sheet(IsNamed = true)]
public sealed partial class UIInfo
{
    [Key] public readonly int ID;
    public readonly eCharacterClassType ClassType;
    /// <summary>Text id of the passive's name.</summary>
    public readonly int SkillName;
    public readonly short SkillLinkIconID;
    /// <summary>Sprite name of the passive's icon in the icon atlas "AT_HUD".</summary>
    public readonly string skillIconResourcePath;
}
