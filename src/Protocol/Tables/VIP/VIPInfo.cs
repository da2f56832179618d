namespace TBL.VIP;

/// <summary>What a VIP level gives.</summary>
[Sheet]
public sealed partial class VIPInfo
{
    [Key] public readonly short VIPLevel;
    public readonly short VIPRewardID;
    public readonly string LevelIconPath;
    public readonly string LevelFramePath;
    public readonly string VIPHUDColor;
    public readonly string VIPTextColor;
    public readonly int Payment;
    public readonly int VIPAttainReward;
    public readonly int ShopMileageMax;
    public readonly short PVESlot;
    public readonly short PVPSlot;
    public readonly short PvpCrimsonBattleReCharge;
    public readonly short PvpHonorBattleReCharge;
    public readonly float TradeCommisionRatio;
    public readonly int SellRegistrations;
    public readonly int PveChallengeTowerAddDayMaxCount;
    public readonly short PveVelmarchAddDailyEntryCount;
    public readonly eCostType PveVelmarch_CostType;
    public readonly int PveVelmarch_CleanCost;
    public readonly short PveVelmarch_StartFloor;
    public readonly short PveVelmarch_EndFloor;
    public readonly byte DungeonEntryCount;
    public readonly byte RaidEntryCount;
    public readonly float EnchantSuccessRateAddValue;
    public readonly float EnchantRequireGoldRatio;
    public readonly float GemSocketAttachRequireGoldRatio;
    public readonly float ItemMakeRequireGoldRatio;
    public readonly float PlayerSkillNeedGoldRatio;
    public readonly float PlayerPassiveNeedGoldRatio;
    public readonly float ConstHealthpotion_CooltimeRatio;
    public readonly bool FreeMercenary;
    public readonly short TransportationPoint;
    public readonly short PveDailyDungeonInitializeEnteranceCount;
}
