using Engine.UI;
using TBL.DungeonTable;
using TBL.ItemTable;
using TBL.RewardReferenceTable;
using TBL.WorldMap;
using UIExtension;
using UIExtension.Table;

namespace Game;

/// <summary>What a material is, and the places where it is found: each leads there.</summary>
public sealed partial class UIForgeQuickMoveToolTip : UIComponent
{
    [Authored] private ItemSlot _slot = null!;
    [Authored] private TextGraphic txtItemName = null!;
    [Authored] private TextGraphic txtTypeText = null!;
    [Authored] private TextGraphic txtItemDesc = null!;

    /// <summary>Its first child is copied for each place.</summary>
    [Authored] private Transform quickMoveParent = null!;

    /// <summary>Shown only above places.</summary>
    [Authored] private SceneObject objItemInfoDecoLine = null!;
    [Authored] private ToolTipComponent _box = null!;

    /// <summary>May refuse every way from here; it tells the player why.</summary>
    public Func<bool>? checkQuickMovePossible { get; set; }

    /// <param name="material">What was pressed: the box stands beside it.</param>
    public void SetQuickMoveToolTip(ItemSlot material)
    {
        this.Show(true);
        SetItemInfo(material.GetItemID());
        ListSources(material.GetItemID());
        _box.ShowToolTip(material.Transform.Position, null, 0);
        // What is found in many places makes a high box.
        Rect.KeepInHeightOfParent();
    }

    public void SetItemInfo(int itemId)
    {
        if (!Item.Map_.TryGetValue(itemId, out var item)) return;
        var look = Goods.Of(item);
        _slot.SetItemSloatData(new t_local_item(itemId), 0, null);
        (txtItemName.Text, txtItemName.Color) = (look.Name, look.Color);
        txtTypeText.Text = item.InventoryType.GetItemTypeString();
        txtItemDesc.Text = TextExtension.GetItemDesc(item);
    }

    public void Close() => this.Show(false);

    private void ListSources(int itemId)
    {
        using var places = new PooledRows<UIForgeQuickMove>(quickMoveParent);
        foreach (var source in FindSources(itemId))
        {
            var place = places.Next();
            place.checkQuickMove = () => checkQuickMovePossible?.Invoke() != false;
            place.SetQuickMove(source.WorldType, source.ZoneID, source.Level, source.MonsterID.FirstOrDefault());
        }
        objItemInfoDecoLine.Show(places.Count > 0);
        quickMoveParent.Show(places.Count > 0);
    }

    /// <summary>Each dungeon once; those of the story are over when one looks for material.</summary>
    private static IEnumerable<ReferenceTable> FindSources(int itemId) => ReferenceTable.Array_
        .Where(source => source.ItemID == itemId && source.Level == 0 && source.WorldType switch
        {
            eWorldType.Town => false,
            eWorldType.HuntingField => Zone.Map_.GetValueOrDefault(source.ZoneID) is { ForgeDropGuide: true },
            eWorldType.Dungeon => DungeonInfo.Map_.GetValueOrDefault(source.ZoneID) is { IsStoryMode: false },
            _ => true,
        })
        .DistinctBy(static source => source.WorldType == eWorldType.Dungeon ? (source.WorldType, source.ZoneID, 0) : (source.WorldType, source.ZoneID, source.ID));
}
