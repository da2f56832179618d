namespace TBL.AIBotData;

/// <summary>A player that the server plays itself.</summary>
[Sheet]
public sealed partial class BotData
{
    [Key] public readonly long ID;
    public readonly int Name; // name of the bot
    public readonly eCharacterClassType ClassType; // playable class of the bot
    public readonly short Level; // character level
    public readonly int DisplayBattlePower; // battle power shown for the bot
    public readonly short TitleID; // title of the bot
    public readonly int Hair;
    public readonly int HairColor;
    public readonly int SkinColor;
    public readonly float ScaleX;
    public readonly float ScaleY;
    public readonly int head_blend_shape_weight; // weight of the head blend shape
    [Length(10)] public readonly int[] Parts; // equipped appearance parts
    [Length(5)] public readonly int[] PlayerSkillLevelIndex; // skill level indices
    public readonly int PvpHonorLadderPoint; // ladder points in the honor battle
}
