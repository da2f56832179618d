/*
 * Answers from the EquipItem row of the item, with 0 or None where there is none. The plain stat
 * getters return the bare table value; enchants, gems and opened options count only through
 * itemStatus, which ItemCompareUtility reads to prepare a sort.
 */
using TBL.ItemTable;

namespace DB.game;

public partial class t_equip_item
{
    private EquipItem? _tbl_equip;
    private ItemStatus? _itemStatus;

    /// <summary>What lists of equipment are sorted by; filled by whoever sorts them.</summary>
    public CacheItemCompareInfo cacheCompareInfo;

    public EquipItem? tbl_equip => EquipItem.Find(item_id, ref _tbl_equip);

    /// <summary>The stats of the item as it is now.</summary>
    public ItemStatus itemStatus
    {
        get
        {
            _itemStatus ??= new ItemStatus();
            // Runs at each read, but returns early while the uid, item id, enchant level, gems and
            // options are unchanged, so stats follow an edit without being invalidated by hand.
            // The same ItemStatus object is handed out each time, so a caller that keeps it sees
            // later values, not a snapshot.
            _itemStatus.Calculate(this);
            return _itemStatus;
        }
    }

    /// <summary>
    /// A lock bars the sale even where the table allows it.
    /// </summary>
    public override bool GetIsSell() => base.GetIsSell() && !is_lock;
    /// <summary>
    /// Needs two rows: an id found in Item but not in EquipItem is not valid equipment.
    /// </summary>
    public override bool IsValidTbl() => base.IsValidTbl() && tbl_equip != null;

    public virtual eWearingEquipmentType GetEquipSlot() => tbl_equip?.EquipSlot ?? eWearingEquipmentType.None;
    public virtual int GetAttackPower() => tbl_equip?.AttackPower ?? 0;
    public virtual int GetDefensePower() => tbl_equip?.DefensePower ?? 0;
    public virtual float GetCritical() => tbl_equip?.Critical ?? 0;
    public virtual int GetHP() => tbl_equip?.HP ?? 0;
    public virtual float GetNormalMonsterAddDamageRatio() => tbl_equip?.NormalMonsterAddDamageRatio ?? 0;
    public virtual float GetEliteMonsterAddDamageRatio() => tbl_equip?.EliteMonsterAddDamageRatio ?? 0;
    public virtual float GetBossMonsterAddDamageRatio() => tbl_equip?.BossMonsterAddDamageRatio ?? 0;
    public virtual float GetPVPDamageIncreaseRate() => tbl_equip?.PVPDamageIncreaseRate ?? 0;
    public virtual float GetPVPDamageReductionRate() => tbl_equip?.PVPDamageReductionRate ?? 0;
    /// <summary>
    /// Unlike the getters around it, this counts enchants and gems; it stays 0 for Rune and Charm.
    /// </summary>
    public virtual float GetEquipItemLevel() => itemStatus.equipItemLevel;
    public virtual eCharacterClassType GetEquipCharacter() => tbl_equip?.EquipClassType ?? eCharacterClassType.None;
    public virtual float GetEnchantResetCount() => tbl_equip?.EnchantResetCount ?? 0;
    public virtual int GetSetId() => tbl_equip?.SetID ?? 0;

    /// <summary>Whether the player has put anything into the item that would be lost with it.</summary>
    public bool IsImportant() => enchant_level > 0 || option_open_exp > 0
        || Array.Exists(option_open_value_id, option => option > 0) || GetEquipedGemCount() > 0;
}
