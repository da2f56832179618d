namespace TBL.VIP;

/// <summary>What a VIP level gives.</summary>
[Sheet]
public sealed partial class VIPInfo
{
    [Key] public readonly short VIPLevel;
    public readonly short VIPRewardID;
    public readonly string LevelIconPath; // name of the level's icon sprite (VIP scene header, character page)
    public readonly string LevelFramePath;
    public readonly string VIPHUDColor; // colour, as six hex digits, of the VIP mark on the player's HUD gauge
    public readonly string VIPTextColor; // colour, as six hex digits, of texts naming this level
    public readonly int Payment; // VIP points needed for this level
    public readonly int VIPAttainReward; // id of the fixed reward given once for reaching this level
    public readonly int ShopMileageMax; // the most shop mileage a character of this level may hold
    public readonly short PVESlot; // number of auto-skill slots in player-versus-environment play
    public readonly short PVPSlot; // number of auto-skill slots in player-versus-player play
    public readonly short PvpCrimsonBattleReCharge; // how many times the crimson battle's entries can be recharged
    public readonly short PvpHonorBattleReCharge;
    public readonly float TradeCommisionRatio; // trade market commission: floor(ratio × amount)
    public readonly int SellRegistrations; // the most listings a character may hold on the trade market
    public readonly int PveChallengeTowerAddDayMaxCount;
    public readonly short PveVelmarchAddDailyEntryCount;
    public readonly eCostType PveVelmarch_CostType; // currency of a sweep of the Velmarch floors
    public readonly int PveVelmarch_CleanCost; // amount of that currency per sweep
    public readonly short PveVelmarch_StartFloor; // first floor a sweep covers
    public readonly short PveVelmarch_EndFloor; // last floor a sweep covers at most (a sweep never passes the last floor cleared)
    public readonly byte DungeonEntryCount; // party-dungeon entries of the level (shown as entry marks)
    public readonly byte RaidEntryCount; // raid entries of the level
    public readonly float EnchantSuccessRateAddValue; // bonus on the enchant success rate (shown as floor(value × 100) percent)
    public readonly float EnchantRequireGoldRatio;
    public readonly float GemSocketAttachRequireGoldRatio; // factor on the gold a gem attachment costs: floor(ratio × gold)
    public readonly float ItemMakeRequireGoldRatio; // factor on the gold item making costs
    public readonly float PlayerSkillNeedGoldRatio; // factor on the gold an active skill's level-up costs: floor(ratio × gold)
    public readonly float PlayerPassiveNeedGoldRatio; // factor on the gold a passive skill's level-up costs: floor(ratio × gold)
    public readonly float ConstHealthpotion_CooltimeRatio; // factor on the cool-down of the health potion: cool-down × ratio
    public readonly bool FreeMercenary; // mercenaries can be used free of charge
    public readonly short TransportationPoint; // transport points for portal use and the return to town
    public readonly short PveDailyDungeonInitializeEnteranceCount; // how many times the daily dungeon's entries can be reset
}
