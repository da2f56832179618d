namespace TBL.AIBotData;

/// <summary>A player that the server plays itself.</summary>
[Sheet]
public sealed partial class BotData
{
    [Key] public readonly long ID;
    public readonly int Name;
    public readonly eCharacterClassType ClassType;
    public readonly short Level;
    public readonly int DisplayBattlePower;
    public readonly short TitleID;
    public readonly int Hair;
    public readonly int HairColor;
    public readonly int SkinColor;
    public readonly float ScaleX;
    public readonly float ScaleY;
    public readonly int head_blend_shape_weight;
    [Length(10)] public readonly int[] Parts;
    [Length(5)] public readonly int[] PlayerSkillLevelIndex;
    public readonly int PvpHonorLadderPoint;
}
