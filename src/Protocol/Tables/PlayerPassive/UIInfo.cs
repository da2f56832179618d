namespace TBL.PlayerPassive;

/// <summary>Where the skill page shows a passive skill.</summary>
[Sheet]
public sealed partial class UIInfo
{
    [Key] public readonly int ID;
    public readonly eCharacterClassType ClassType;
    public readonly int SkillName; // text id of the passive's name
    public readonly short SkillLinkIconID;
    public readonly string skillIconResourcePath; // sprite name of the passive's icon in the icon atlas "AT_HUD"
}
