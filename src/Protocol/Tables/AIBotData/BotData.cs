namespace TBL.AIBotData;

/// <summary>A player that the server plays itself.</summary>
[Sheet]
public sealed partial class BotData
{
    [Key] public readonly long ID;
    /// <summary>Name of the bot.</summary>
    public readonly int Name;
    /// <summary>Playable class of the bot.</summary>
    public readonly eCharacterClassType ClassType;
    /// <summary>Character level.</summary>
    public readonly short Level;
    /// <summary>Battle power shown for the bot.</summary>
    public readonly int DisplayBattlePower;
    /// <summary>Title of the bot.</summary>
    public readonly short TitleID;
    public readonly int Hair;
    public readonly int HairColor;
    public readonly int SkinColor;
    public readonly float ScaleX;
    public readonly float ScaleY;
    /// <summary>Weight of the head blend shape.</summary>
    public readonly int head_blend_shape_weight;
    /// <summary>Equipped appearance parts.</summary>
    [Length(10)] public readonly int[] Parts;
    /// <summary>Skill level indices.</summary>
    [Length(5)] public readonly int[] PlayerSkillLevelIndex;
    /// <summary>Ladder points in the honor battle.</summary>
    public readonly int PvpHonorLadderPoint;
}
