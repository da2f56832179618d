namespace MultiGame;

/// <summary>The line of a player in the results of a game.</summary>
[Wire(0xE6A90DA4)]
public partial class GameResultStat
{
    public int rank;
    public NetworkSceneId networkSceneId;

    /// <summary>What the player earned in this game.</summary>
    public List<eRewardReasonType> titleList;

    public int TotalDamage;
    public int HelpRevival;

    /// <summary>The level that the player reached in this game, or 0.</summary>
    public int level_up;

    public string name;
    public int name_index;
    public eCharacterClassType class_type;
    public short level;
}
