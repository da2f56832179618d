namespace TBL.VIP;

/// <summary>What a VIP level gives.</summary>
[Sheet]
public sealed partial class VIPInfo
{
    [Key] public readonly short VIPLevel;
    public readonly short VIPRewardID;
    /// <summary>Name of the level's icon sprite (VIP scene header, character page).</summary>
    public readonly string LevelIconPath;
    public readonly string LevelFramePath;
    /// <summary>Colour, as six hex digits, of the VIP mark on the player's HUD gauge.</summary>
    public readonly string VIPHUDColor;
    /// <summary>Colour, as six hex digits, of texts naming this level.</summary>
    public readonly string VIPTextColor;
    /// <summary>VIP points needed for this level.</summary>
    public readonly int Payment;
    /// <summary>Id of the fixed reward given once for reaching this level.</summary>
    public readonly int VIPAttainReward;
    /// <summary>The most shop mileage a character of this level may hold.</summary>
    public readonly int ShopMileageMax;
    /// <summary>Number of auto-skill slots in player-versus-environment play.</summary>
    public readonly short PVESlot;
    /// <summary>Number of auto-skill slots in player-versus-player play.</summary>
    public readonly short PVPSlot;
    /// <summary>How many times the crimson battle's entries can be recharged.</summary>
    public readonly short PvpCrimsonBattleReCharge;
    public readonly short PvpHonorBattleReCharge;
    /// <summary>Trade market commission: floor(ratio × amount).</summary>
    public readonly float TradeCommisionRatio;
    /// <summary>The most listings a character may hold on the trade market.</summary>
    public readonly int SellRegistrations;
    public readonly int PveChallengeTowerAddDayMaxCount;
    public readonly short PveVelmarchAddDailyEntryCount;
    /// <summary>Currency of a sweep of the Velmarch floors.</summary>
    public readonly eCostType PveVelmarch_CostType;
    /// <summary>Amount of that currency per sweep.</summary>
    public readonly int PveVelmarch_CleanCost;
    /// <summary>First floor a sweep covers.</summary>
    public readonly short PveVelmarch_StartFloor;
    /// <summary>Last floor a sweep covers at most (a sweep never passes the last floor cleared).</summary>
    public readonly short PveVelmarch_EndFloor;
    /// <summary>Party-dungeon entries of the level (shown as entry marks).</summary>
    public readonly byte DungeonEntryCount;
    /// <summary>Raid entries of the level.</summary>
    public readonly byte RaidEntryCount;
    /// <summary>Bonus on the enchant success rate (shown as floor(value × 100) percent).</summary>
    public readonly float EnchantSuccessRateAddValue;
    public readonly float EnchantRequireGoldRatio;
    /// <summary>Factor on the gold a gem attachment costs: floor(ratio × gold).</summary>
    public readonly float GemSocketAttachRequireGoldRatio;
    /// <summary>Factor on the gold item making costs.</summary>
    public readonly float ItemMakeRequireGoldRatio;
    /// <summary>Factor on the gold an active skill's level-up costs: floor(ratio × gold).</summary>
    public readonly float PlayerSkillNeedGoldRatio;
    /// <summary>Factor on the gold a passive skill's level-up costs: floor(ratio × gold).</summary>
    public readonly float PlayerPassiveNeedGoldRatio;
    /// <summary>Factor on the cool-down of the health potion: cool-down × ratio.</summary>
    public readonly float ConstHealthpotion_CooltimeRatio;
    /// <summary>Mercenaries can be used free of charge.</summary>
    public readonly bool FreeMercenary;
    /// <summary>Transport points for portal use and the return to town.</summary>
    public readonly short TransportationPoint;
    /// <summary>How many times the daily dungeon's entries can be reset.</summary>
    public readonly short PveDailyDungeonInitializeEnteranceCount;
}
