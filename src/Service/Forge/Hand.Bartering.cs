/*
 * Trades currencies, stacks and pieces of equipment for the item of a recipe. Barter checks the
 * recipe, the class and the shared limit, takes the payment and the materials, makes sure of room,
 * and then draws. A failure hands something back through PayBack; a success is counted by
 * CountBarter, gives the item and may be announced to everybody online. The counts live in
 * Service.Bartered, one row for each limited recipe.
 */
using System.Globalization;
using DB;
using DB.game;
using OutGame;
using TBL.ItemConvert;
using TBL.ItemTable;

namespace Service;

// One thing for another, by recipes of which some can be used only so often by all players together.
internal sealed partial class Hand
{
    /// <param name="pieces">One for each piece of equipment that the recipe takes, in its order.</param>
    /// <returns>Without the recipe's item when it failed; then a part comes back.</returns>
    public RewardInfo Barter(int recipe, List<ItemUid> pieces)
    {
        var row = Need(ConvertInfo.FindAny(recipe), eSERVER_ERROR.ITEM_CONVERT_FAILURE_1_1);
        Need(row.isShowClass == eCharacterClassType.None || row.isShowClass == Tables.class_type);
        // A limit below 1 means none. With a limit of 5, the recipe is refused once the count has
        // reached 5. Failures don't count, since CountBarter runs after a successful draw.
        Need(row.ServerConvertLimitCount < 1 || (deed.Service.Bartered.Find((ulong)row.ID)?.count ?? 0) < row.ServerConvertLimitCount, eSERVER_ERROR.ITEM_CONVERT_FAILURE_9_9);
        for (var i = 0; i < row.MaterialCostType.Length; i++) Pay(row.MaterialCostType[i], row.CostValue[i]);
        UseMaterials(row, new Queue<ItemUid>(pieces));
        var reward = Reward(eRewardReasonType.None);
        NeedRoomFor(row);
        // Equal probabilities mark a recipe that can't fail, whatever their value. Otherwise
        // SuccessProb counts in ten-thousandths: with 3000, draws from 0 to 2999 succeed.
        if (row.DefaultProb != row.SuccessProb && deed.Random.Next(Certain) >= row.SuccessProb)
        {
            PayBack(row, reward);
            return reward.Shown;
        }
        CountBarter(row);
        reward.AddItem(row.ConvertItemID, row.ConvertItemCount);
        if (row.ServerNotify) Announce(row.ID);
        return reward.Shown;
    }

    private void UseMaterials(ConvertInfo row, Queue<ItemUid> pieces)
    {
        for (var i = 0; i < row.MaterialContentsUseLinkID.Length; i++)
        {
            if (row.MaterialContentsUseLinkID[i] is not (> 0 and var id)) continue;
            var material = Need(ContentsUseLink.Map_.GetValueOrDefault(id));
            // A material whose display item is not equipment is used up by count. Equipment takes
            // the next piece that the player named, just one, whatever ItemCount says.
            if (Item.Map_.GetValueOrDefault(material.GetDisplayItemId())?.ItemGroupType != eItemGroupType.Equipment)
            {
                Use(material, row.ItemCount[i]);
                continue;
            }
            Need(pieces.TryDequeue(out var uid), eSERVER_ERROR.NOT_ENOUGH_RESOURCE);
            var piece = TakeFromBag(uid);
            Need(material.Contains(piece.item_id));
            foreach (var gem in piece.Gems) GiveBack(gem, 1);
        }
        // Naming more pieces than the recipe takes is refused too.
        Need(pieces.Count == 0);
    }

    private void CountBarter(ConvertInfo row)
    {
        if (row.ServerConvertLimitCount < 1) return;
        var (all, id) = (deed.Service.Bartered, (ulong)row.ID);
        // The first success creates the row, so that Touch has one to change.
        if (all.Find(id) is null) deed.Add(all, id, new BarteredRow { recipe = row.ID });
        var made = deed.Touch(all, id)!;
        (made.count, made.update_date) = (made.count + 1, deed.Now);
    }

    /// <summary>Either outcome has to find room before the die falls, or one could press until the better one does.</summary>
    private void NeedRoomFor(ConvertInfo row)
    {
        Need(HasRoomFor(row.ConvertItemID, row.ConvertItemCount), eSERVER_ERROR.INVENTORY_FULL);
        // A recipe that can't fail pays nothing back, so only its own item needs room.
        if (row.DefaultProb == row.SuccessProb) return;
        foreach (var (id, count) in row.PaybackItemID.Zip(row.ItemPaybackCount)) Need(count <= 0 || HasRoomFor(id, count), eSERVER_ERROR.INVENTORY_FULL);
    }

    private static void PayBack(ConvertInfo row, Rewards reward)
    {
        for (var i = 0; i < row.CostPaybackValue.Length; i++) reward.AddCost(row.MaterialCostType.ElementAtOrDefault(i), row.CostPaybackValue[i]);
        for (var i = 0; i < row.PaybackItemID.Length; i++)
            if (row.ItemPaybackCount.ElementAtOrDefault(i) is > 0 and var count) reward.AddItem(row.PaybackItemID[i], count);
    }

    /// <summary>Everybody hears of it, also who did it.</summary>
    private void Announce(int recipe)
    {
        var (service, maker) = (deed.Service, Tables);
        deed.Then(() =>
        {
            foreach (var listener in service.Online.Values)
                listener.Lobby.OnChatFromServer(eChatType.ItemConvert, maker.character_uid, maker.name, maker.class_type, maker.character.level, recipe.ToString(CultureInfo.InvariantCulture));
        });
    }
}
