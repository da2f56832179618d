using DB.game;

namespace OutGame;

/// <summary>What a character was given for something it did.</summary>
[Wire(0x24705E69)]
public partial class RewardInfo
{
    public NetworkSceneId networkSceneId;

    /// <summary>How many levels were gained.</summary>
    public int levelUp;

    public ExpValueType addExp;
    public int addStyleExp;
    public eRewardReasonType rewardType;
    public List<GuardianUid> guardianUidList;
    public List<CostInfo> costList;
    public List<t_equip_item> items;
    public List<t_consume_item> consumeItems;
    public List<t_costume_equip_item> costumeItems;
    public List<short> titleIds;
}
