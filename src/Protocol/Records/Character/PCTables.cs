/*
 * Gathers a character's single records and lists into one set, with character_uid named as the
 * owner column. The other parts of the class compute from these fields: skill points come from
 * character and skillPoint, gold prices from vipInfo, and purchase counts from purchase_limit.
 * Nothing computed is stored here, so a change to a record shows in the next answer.
 */
namespace DB.game;

/// <summary>All that the servers keep of one character.</summary>
[Wire(0xD130481E), Owner("character_uid")]
public partial class PCTables : RecordSet<PCTables>
{
    public t_exp exp;
    public t_hp hp;
    public t_battle_power battlePower;
    [Length(8)] public List<t_cost> cost;
    [Length(8)] public List<t_contents_info> contents_info;
    public t_tutorial_force tutorial_force;

    /// <summary>Worn equipment.</summary>
    [Length(16)] public List<t_equip_item> equipment;

    public List<t_equip_item_option_open_change_info> equipmentOptionChangeInfoList;
    [Length(256)] public List<t_consume_item> consume_inventory;
    /// <summary>
    /// Must be present before GetTotalSkillPoint runs, which reads the level without a null check.
    /// IsAvailableLearnSkill answers false when it is null.
    /// </summary>
    public t_character character;
    public t_character_name character_name;
    public t_customizing customizing;
    public List<t_pve_velmarch_info> pve_velmarch_info;
    [Length(16)] public List<t_reset_date> reset_date_list;
    public t_recent_play_zone recent_play_zone;

    /// <summary>Equipment that is not worn.</summary>
    [Length(256)] public List<t_equip_item> inventory;

    [Length(128)] public List<t_achievement> achievement;
    [Length(8)] public List<t_quest> quest;
    [Length(16)] public List<t_quest_clear> quest_clear;
    [Length(32)] public List<t_dungeon> dungeon;
    public t_event_info event_info;
    public t_guild_shop_refresh guild_shop_refresh;
    public List<t_guild_shop_product> guild_shop_product_list;
    [Length(256)] public List<t_guardian> guardianList;
    public t_guardian_info guardianInfo;
    public t_guardian_last_active guardianLastActiveInfo;
    public List<t_guardian_cooltime> guardianCoolTimeList;
    public List<t_guardian_dictionary> guardianDictionaryList;
    /// <summary>
    /// Each row is a block of ten titles, so one title is found by the row's pos and its place in
    /// the arrays.
    /// </summary>
    public List<t_title> title;
    public List<t_contents_popup_history> contents_popup_history;
    /// <summary>
    /// With 5 points from levels, etc_point 2, use_point 3 and etc_use_point 1, GetRemainSkillPoint
    /// gives 7 - 3 - 1 = 3, and never less than 0.
    /// </summary>
    public t_skill_point skillPoint;
    public t_skill_auto_set_selected_info skillAutoSetSelectedInfo;
    public List<t_skill_auto_set_info> skillAutoSetInfoList;
    public List<t_skill_info> skillList;
    public List<t_passive_info> passiveList;
    [Length(32)] public List<t_boss_dictionary> boss_dictionary;
    [Length(32)] public List<t_item_dictionary> item_dictionary;
    public List<t_item_buff_group> itemBuffGroupList;
    /// <summary>
    /// Its level picks the row that lowers skill prices; without a row the full price stands.
    /// </summary>
    public t_vip_info vipInfo;

    /// <summary>Costumes that are not worn.</summary>
    [Length(256)] public List<t_costume_equip_item> costume_inventory;

    /// <summary>Worn costumes.</summary>
    [Length(3)] public List<t_costume_equip_item> costume_equipment;

    public t_costume_style costume_style;
    [Length(6)] public List<t_costume_gacha_fixed_count> costume_gacha_fixed_count;
    public t_attendance attendance;
    public t_mission_info mission_info;
    /// <summary>
    /// Searched by category and shop_id together; the first match counts, and no match means 0
    /// purchases.
    /// </summary>
    public List<t_purchase_limit_character> purchase_limit;
    public List<t_monthly_amount> monthly_amount_list;
    public List<t_event_attendance> event_attendance;
    public List<t_event_playtime> event_playtime;
    public List<t_event_first_purchase> event_first_purchase;
    public List<t_event_level_up_package> event_level_up;
    public List<t_event_cumulative_charging> event_charging_cash;
    public t_mwallet_exchange_to_token_limit mwallet_exchange_to_token_limit;
    [Length(256)] public List<t_mwallet_exchange_to_token> mwallet_exchange_to_token;
    [Length(256)] public List<t_mwallet_exchange_to_cost> mwallet_exchange_to_cost;
}
