/// <summary>What a quest task asks a player to do.</summary>
public enum eObjectActionType : byte
{
    None = 0,
    NPC_Conversation = 1,
    Clear = 2,
    Operate = 3,
    PropInteract = 3,
    Arrive = 4,
    ColliderTrigger = 4,
    DungeonUI = 5,
    ItemMakeUI = 10,
    ItemEnchantUI = 11,
    ItemLevelupUI = 12,
    ItemGemEquipUI = 13,
    ItemGemComposeUI = 14,
    ItemGemSocketChangeUI = 15,
    ChallengeTowerUI = 20,
    PvpUI = 30,
}
