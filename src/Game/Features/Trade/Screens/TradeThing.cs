using DB;
using DB.game;
using Engine.UI;

namespace Game;

/// <summary>Picture and name of what is traded. A press on it tells all of it, and of what the character has in its place.</summary>
public sealed partial class TradeThing : UIComponent
{
    [Authored] private ItemSlot _item = null!;
    [Authored] private UIGuardianSlot _guardian = null!;
    [Authored] private TextGraphic _name = null!;

    /// <summary>A row or card, of which no other part is pressed for something else.</summary>
    [Authored] private Button? _surface;

    internal void Show(TradeGoods goods)
    {
        Show(goods.Item, goods.Guardian);
        var look = goods.Look;
        (_name.Text, _name.Color) = (look.Name, look.Color);
    }

    /// <summary>Something that nobody has, as the tables know it.</summary>
    internal void Show(TBL.ItemTable.Item row) => Show(new TradeGoods(
        default, 0, default, row.ItemGroupType == eItemGroupType.Equipment ? new t_equip_item { item_id = row.ID } : new t_consume_item { item_id = row.ID }));

    /// <inheritdoc cref="Show(TBL.ItemTable.Item)"/>
    internal void Show(TBL.Guardian.Guardian row)
    {
        Show(new TradeGoods(default, 0, default, null, new t_guardian { id = row.ID, level = 1, passive_level = [] }));
        _guardian.SetLevel(0);
    }

    protected override void OnCreated()
    {
        _guardian.onClickCallback = TradeDetails.Show;
        if (_surface) _surface.OnClick.Set(Tell);
    }

    private void Show(t_item? item, t_guardian? guardian)
    {
        _item.Show(guardian is null);
        _guardian.Show(guardian is not null);
        switch (item)
        {
            case t_equip_item piece: _item.SetItemSloatData(piece, false, TradeDetails.Show, bCompareValue: piece.item_uid != 0); break;
            case t_consume_item stack: _item.SetItemSloatData(stack, false, TradeDetails.Show); break;
            default: _guardian.SetData(guardian); break;
        }
    }

    private void Tell()
    {
        if (_guardian.Owner.ActiveSelf) TradeDetails.Show(_guardian);
        else TradeDetails.Show(_item, true);
    }
}
