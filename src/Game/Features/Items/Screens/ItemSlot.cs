using DB;
using DB.game;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>
/// Shows one item: of a server, of the tables alone, or a title. Each filling sets everything that the slot shows, so marks come after it.
/// </summary>
public sealed partial class ItemSlot : Component
{
    private const int Level = 150020, Enchanted = 150034;

    private static readonly Color s_tooYoung = new(1, 0.5f, 0.45f);

    [Authored] private Image gradeBG = null!;
    [Authored] private Image iconImg = null!;
    [Authored] private TextGraphic itemName = null!;
    [Authored] private TextGraphic itemStack = null!;
    [Authored] private TextGraphic itemLevel = null!;
    [Authored] private TextGraphic enchantLv = null!;
    [Authored] private SceneObject gemsObj = null!;
    [Authored] private UIItemGemSlot[] gemSlots = [];
    [Authored] private Button button = null!;
    private t_item? _shown;

    public delegate void OnClickDelegate(ItemSlot slot, bool isOn);

    public OnClickDelegate? OnClickCallback { get; set; }

    public t_equip_item? Item => _shown as t_equip_item;

    public t_consume_item? consumeItem => _shown as t_consume_item;

    public t_costume_equip_item? costumeItem => _shown as t_costume_equip_item;

    public t_local_item? localItem => _shown as t_local_item;

    /// <summary>Whether the character wears the item.</summary>
    public bool isEquipItem { get; private set; }

    public short titleId { get; private set; }

    /// <param name="clickCallback">None keeps the one that the slot has. So it is with all kinds.</param>
    /// <param name="bCompareValue">Marks an item that is better than what is worn in its place.</param>
    /// <param name="classType">Who is to wear it; none for the player's character.</param>
    public void SetItemSloatData(
        t_equip_item? item, bool isEquipItem, OnClickDelegate? clickCallback, bool bCompareValue = false, eSlotState state = eSlotState.eNone,
        eCharacterClassType classType = eCharacterClassType.None)
    {
        if (!Begin(item, isEquipItem, clickCallback)) return;
        Show(Goods.LookOf(item!));
        if (item!.character_uid == RecordHost.Player.character_uid && RecordHost.Player.character.level < item.tbl_equip?.RequireLv) SetIconImgColor(s_tooYoung);
        ShowLevel((int)item.GetEquipItemLevel());
        SetEnchantLevel(item.enchant_level);
        gemSlots.SetGemData(item);
        gemsObj.Show(item.IsExistsSocket());
        ShowWearer(item.GetEquipCharacter(), classType);
        highArrowObj.Show(bCompareValue && CheckOptionValue(item));
        SetCheckMark(state);
    }

    public void SetItemSloatData(
        t_consume_item item, bool isEquipItem, OnClickDelegate? clickCallback, eSlotState state = eSlotState.eNone, bool showItemName = false)
    {
        if (!Begin(item, isEquipItem, clickCallback)) return;
        Show(Goods.LookOf(item));
        itemName.Show(showItemName);
        ShowCount(item.count);
        ShowLevel(item.GetBaseItemLevel());
        SetCheckMark(state);
    }

    public void SetItemSloatData(
        t_costume_equip_item? item, bool isEquipItem, OnClickDelegate? clickCallback, bool bCompareValue = false, eSlotState state = eSlotState.eNone,
        eCharacterClassType classType = eCharacterClassType.None, bool showItemStack = false)
    {
        if (!Begin(item, isEquipItem, clickCallback)) return;
        Show(Goods.LookOf(item!));
        ShowCount(showItemStack ? 1 : 0);
        ShowWearer(item!.GetEquipCharacter(), classType);
        SetCheckMark(state);
    }

    public void SetItemSloatData(t_local_item item, int count, OnClickDelegate? clickCallback)
    {
        if (!Begin(item, false, clickCallback)) return;
        Show(Goods.LookOf(item));
        ShowCount(item.GetItemType() == eItemGroupType.Consume ? count : 0);
        ShowLevel(item.GetItemLevel());
    }

    public void SetItemSloatData(short titleId, OnClickDelegate? clickCallback)
    {
        Begin(null, false, clickCallback);
        this.titleId = titleId;
        if (TBL.Title.TitleTable.Map_.TryGetValue(titleId, out var title)) Show(Goods.Of(title));
    }

    /// <summary>Forgets the item and leaves its picture.</summary>
    public void ClearSlotData() => _shown = null;

    public bool IsValidItem() => _shown is not null;

    /// <summary>0 for what no server has told of, whose number nobody should ask for.</summary>
    public ItemUid GetItemUid()
    {
        if (_shown is null or t_local_item) Log.Error("네트워크 정보 기반 슬롯이 아니라 UID가 없다");
        return _shown?.item_uid ?? 0;
    }

    /// <summary>-1 without an item.</summary>
    public int GetItemID() => _shown?.item_id ?? -1;

    public eItemGroupType GetItemType() => _shown?.GetItemType() ?? eItemGroupType.None;

    /// <summary>-1 without an item, and for clothes.</summary>
    public int GetGrade() => _shown is null or t_costume_equip_item ? -1 : _shown.GetGrade();

    /// <summary>Whether the item has more power than what the character wears in its place.</summary>
    public bool CheckOptionValue(t_equip_item item)
    {
        if (isEquipItem) return false;
        // By hand: a search by a condition would leave garbage for each cell that scrolls into sight.
        var place = item.GetEquipSlot();
        foreach (var worn in RecordHost.Player.equipment)
            if (worn.GetEquipSlot() == place) return Utility.CalculateBattlePower(item) > Utility.CalculateBattlePower(worn);
        return false;
    }

    protected override void OnCreated()
    {
        button.OnClick.Add(() => OnClickCallback?.Invoke(this, true));
        ItemMananger.onChangeEquipItemLockCallback += OnLockChanged;
    }

    protected override void OnDestroyed() => ItemMananger.onChangeEquipItemLockCallback -= OnLockChanged;

    private bool Begin(t_item? item, bool isEquipItem, OnClickDelegate? clickCallback)
    {
        (_shown, this.isEquipItem, titleId) = (item, isEquipItem, 0);
        OnClickCallback = clickCallback ?? OnClickCallback;
        return item is not null;
    }

    private void Show(Goods goods)
    {
        goods.Paint(iconImg, gradeBG);
        SetIconImgColor(Color.White);
        itemName.Text = goods.Name;
        itemName.Color = goods.Color;
        itemStack.Show(false);
        itemLevel.Show(false);
        enchantLv.Show(false);
        gemsObj.Show(false);
        ResetMarks();
    }

    private void ShowCount(int count)
    {
        if (count > 0) itemStack.Text = SlotTexts.Write(SlotTexts.Count, count);
        itemStack.Show(count > 0);
    }

    private void ShowLevel(int level)
    {
        if (level > 0) itemLevel.Text = SlotTexts.Write(Level, level);
        itemLevel.Show(level > 0);
    }
}
