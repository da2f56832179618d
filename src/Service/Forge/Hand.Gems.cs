/*
 * Sets gems into the sockets of equipment, takes them out, redraws the colours of the sockets and
 * composes finer gems. Two arrays of a piece run side by side: gem_socket_item_id holds the gem in
 * each socket, 0 for an empty one, and gem_socket_type its colour. Gems that leave a socket go
 * back to the player through GiveBack.
 */
using OutGame;
using TBL.ItemGemSocket;

namespace Service;

// Gems and the sockets for them.
internal sealed partial class Hand
{
    public void SetGem(ItemUid uid, int socket, ItemUid gem)
    {
        var piece = Equipment(uid, eSERVER_ERROR.ITEM_GEM_SOCKET_EQUIPMENT_FAILURE_1_1);
        Need(piece.IsEmptySocket(socket), eSERVER_ERROR.ITEM_GEM_SOCKET_EQUIPMENT_FAILURE_2_8);
        // The gem is taken before its colour is checked, because its row is found by the id of
        // what Take returns.
        var row = Need(GemInfo.Map_.GetValueOrDefault(Take(gem, 1).ID));
        Need(row.ColorType == piece.GetSocketColorType(socket), eSERVER_ERROR.ITEM_GEM_SOCKET_EQUIPMENT_FAILURE_2_8);
        Pay(eCostType.Gold, PriceNow(eCostValueDiscountContentsType.GemAttachCost, Tables.GetGemGold(Need(GemSocketAttach.Map_.GetValueOrDefault(piece.GetGrade())))));
        piece.gem_socket_item_id[socket] = row.ID;
        Advance(eQuestObjectiveTargetType.ItemGemEquip, row.ID);
    }

    public void TakeGem(ItemUid uid, int socket)
    {
        var piece = Equipment(uid, eSERVER_ERROR.ITEM_GEM_SOCKET_UNEQUIPMENT_FAILURE_1_1);
        var gem = piece.GetSocketGemItemId(socket);
        Need(gem > 0, eSERVER_ERROR.ITEM_GEM_SOCKET_UNEQUIPMENT_FAILURE_2_3);
        GiveBack(gem, 1);
        piece.gem_socket_item_id[socket] = 0;
    }

    /// <summary>Gives the sockets of a piece other colours. The gems in them come back.</summary>
    public void ChangeSockets(ItemUid uid)
    {
        var piece = Equipment(uid, eSERVER_ERROR.ITEM_GEM_SOCKET_TYPE_CHANGE_FAILURE_1_1);
        Need(piece.IsExistsSocket(), eSERVER_ERROR.ITEM_GEM_SOCKET_TYPE_CHANGE_FAILURE_3_2);
        var row = Need(GemSocketAttach.Map_.GetValueOrDefault(piece.GetGrade()));
        Pay(row.ChangeCostType, PriceNow(eCostValueDiscountContentsType.SocketChangeCost, row.ChangeCostValue));
        // The gems go back before Array.Clear wipes the ids that tell which they were.
        foreach (var gem in piece.Gems.ToArray()) GiveBack(gem, 1);
        Array.Clear(piece.gem_socket_item_id);
        var before = piece.gem_socket_type.ToArray();
        // Nobody pays for the colours that he had, in whatever order.
        var canChange = row.ColorType.Zip(row.AttachProb).Count(static color => color.First != eItemGemColorType.None && color.Second > 0) > 1;
        // Draws again while the colours are the same as before in any order: A, B and then B, A
        // count as equal. canChange asks for at least two colours with a chance above 0; with a
        // single one the draw could repeat itself forever.
        do
        {
            // A socket of colour None stays None, so the number of sockets doesn't change.
            for (var i = 0; i < before.Length; i++)
                if (before[i] != eItemGemColorType.None) piece.gem_socket_type[i] = Sockets.DrawColor(piece.GetGrade(), deed.Random);
        }
        while (canChange && piece.gem_socket_type.Order().SequenceEqual(before.Order()));
        Advance(eQuestObjectiveTargetType.ItemGemSocketChange, piece.item_id);
    }

    /// <summary>Makes finer gems of some that are all alike.</summary>
    public void Compose(List<ItemUIDInfo> stacks)
    {
        Need(stacks.Count > 0, eSERVER_ERROR.ITEM_GEM_SOCKET_COMPOSE_FAILURE_1_1);
        var used = stacks.ConvertAll(stack => Take(stack.item_uid, stack.item_count).ID);
        var (row, count) = (Need(GemInfo.Map_.GetValueOrDefault(used[0])), stacks.Sum(static stack => stack.item_count));
        // The total has to divide evenly: if one finer gem needs 3, then 6 from two stacks make 2,
        // and 7 are refused.
        Need(row is { ComposeMakeItemID: > 0, ComposeMaterialQuantity: > 0 } && used.TrueForAll(id => id == row.ID) && count % row.ComposeMaterialQuantity == 0, eSERVER_ERROR.ITEM_GEM_SOCKET_COMPOSE_FAILURE_3_2);
        var made = count / row.ComposeMaterialQuantity;
        Pay(eCostType.Gold, made * PriceNow(eCostValueDiscountContentsType.GemComposeCost, row.ComposeRequireGold));
        Give(row.ComposeMakeItemID, made);
        Advance(eQuestObjectiveTargetType.ItemGemCompose, row.ComposeMakeItemID, made);
    }
}
