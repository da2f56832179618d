using System.Globalization;
using DB;
using DB.game;
using Engine.Text;
using Engine.UI;
using UIExtension;
using ZozivuVIR;

namespace Game;

// The places of the body, and the values that come of what lies there.
public partial class UIInventoryCharPage
{
    private const int PiecesOfSet = 3;

    [Authored] private SceneObject link_equippedSlotRoot = null!;
    [Authored] private SceneObject link_costumeSlotRoot = null!;

    /// <summary>In the order of <see cref="eWearingEquipmentType"/>, from the weapon on.</summary>
    [Authored] private WornPlace[] equipmentTrns = [];

    /// <summary>In the order of <see cref="eWearingCostumeType"/>, from the weapon on.</summary>
    [Authored] private WornPlace[] costumeTrns = [];
    [Authored] private TextGraphic BattlePowerText = null!;
    [Authored] private TextGraphic ItemAverageLevel = null!;

    /// <summary>Attack, defence and health, which only the own character knows.</summary>
    [Authored] private SceneObject _ownValues = null!;
    [Authored] private TextGraphic _attack = null!;
    [Authored] private TextGraphic _defence = null!;
    [Authored] private TextGraphic _health = null!;

    /// <summary>How the own character looked when the page was opened.</summary>
    private string? _wornBefore;
    private bool _hasNewValues;

    /// <summary>Forgets what was worn, so that the next character's items appear without a sparkle.</summary>
    public void ClearSlotDatas()
    {
        foreach (var place in (WornPlace[])[.. equipmentTrns, .. costumeTrns]) place.Slot.ClearSlotData();
    }

    /// <summary>The first worn set of which enough pieces are worn, or 0.</summary>
    public int GetSetItemID()
    {
        foreach (var piece in InventoryCharacterTables?.equipment ?? [])
            if (piece.GetSetId() is > 0 and var set && InventoryCharacterTables!.equipment.Count(other => other.GetSetId() == set) >= PiecesOfSet) return set;
        return 0;
    }

    /// <summary>Whether a piece was enchanted, or its sockets are others.</summary>
    public bool IsChangedItem(t_equip_item item1, t_equip_item item2) => item1.enchant_level != item2.enchant_level
        || !item1.gem_socket_item_id.SequenceEqual(item2.gem_socket_item_id) || !item1.gem_socket_type.SequenceEqual(item2.gem_socket_type);

    /// <summary>Tells about a worn item; a bag that is open shows what else there is for its place.</summary>
    public void OnClick_ItemSlot(ItemSlot slot, bool isOn)
    {
        if (slot.isEquipItem && Screens.GetUI<UIInventoryEquipPage>() is { } bag)
        {
            if (slot.Item is { } piece) bag.ChangeItemTypeTab(piece.GetEquipSlot());
            else if (slot.costumeItem is { } costume) bag.ChangeItemTypeTab(costume.GetEquipSlot());
        }
        OpenDetailInfo(slot);
    }

    /// <summary>Tells about a worn item.</summary>
    public virtual void OpenDetailInfo(ItemSlot slot)
    {
        if (Screens.GetOrOpenWidget<UIItemDetailWidget>() is not { } details) return;
        if (InventoryCharacterTables is { } shown) details.SetPCTables(shown);
        if (slot.Item is { } piece)
            details.OpenDetailInfo(piece, slot.isEquipItem, piece.GetEquipSlot(), true, ReleaseSlot, UIItemDetailWidget.ItemAnchor.Left, true);
        else if (slot.costumeItem is { } costume)
            details.OpenDetailInfo(costume, slot.isEquipItem, costume.GetEquipSlot(), true, ReleaseSlot, UIItemDetailWidget.ItemAnchor.Left);
    }

    private void ShowWorn()
    {
        if (InventoryCharacterTables is not { } shown) return;
        foreach (var place in (WornPlace[])[.. equipmentTrns, .. costumeTrns]) place.Clear();
        var set = GetSetItemID();
        // Copies: a forge changes the records themselves, and the page shows afterwards what is new.
        foreach (var piece in shown.equipment)
            PlaceOf(piece)?.Show(piece.CopyTable()!, set > 0 && piece.GetSetId() == set, shown.class_type, OnClick_ItemSlot);
        foreach (var costume in shown.costume_equipment)
            costumeTrns.ElementAtOrDefault((int)costume.GetEquipSlot() - 1)?.Show(costume.CopyTable()!, shown.class_type, OnClick_ItemSlot);
        ShowValues();
    }

    /// <summary>Draws the eye to what was bettered while another screen lay over the page.</summary>
    private void ShowChangedPieces()
    {
        if (InventoryCharacterTables is not { } shown) return;
        var changed = shown.equipment.FindAll(piece => PlaceOf(piece)?.Slot.Item is { } before && IsChangedItem(piece, before));
        if (changed.Count > 0) ShowWorn();
        foreach (var piece in changed) PlaceOf(piece)?.Sparkle();
        ShowValues();
    }

    private WornPlace? PlaceOf(t_equip_item piece) => equipmentTrns.ElementAtOrDefault((int)piece.GetEquipSlot() - 1);

    private void ShowValues()
    {
        _hasNewValues = false;
        if (InventoryCharacterTables is not { } shown) return;
        levelText.SetText(LevelText, shown.character.level);
        nameText.Text = Markup.Plain(shown.name);
        vipInfo.ShowSprite(shown.vipInfo.tblVipInfo is { LevelIconPath.Length: > 0 } vip ? Screens.GetIconSprite(vip.LevelIconPath, true) : null);
        BattlePowerText.Text = Write(shown.battlePower.value);
        ItemAverageLevel.Text = (MathF.Truncate(shown.equipItemAvgLevel * 100) / 100).ToString("0.##", CultureInfo.InvariantCulture);
        var values = IsOwn ? OwnPlayer.Current?.Stat.finalStat : null;
        _ownValues.Show(values is not null);
        if (values is null) return;
        _attack.Text = Write(values.CalculateAttackPower);
        _defence.Text = Write(values.CalculateDefensePower);
        _health.Text = Write(values.CalculateMaxHP);
    }

    /// <summary>Cut off, as everywhere.</summary>
    private static string Write(float value) => MathF.Truncate(value).ToString("n0", CultureInfo.InvariantCulture);
}
