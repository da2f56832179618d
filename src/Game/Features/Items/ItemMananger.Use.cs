using DB;
using OutGame;

namespace Game;

public static partial class ItemMananger
{
    /// <summary>Uses one of a stack. Whoever asks decides what the player hears of a refusal.</summary>
    /// <param name="useProgress">Shows the network indicator meanwhile.</param>
    public static async Task<eSERVER_ERROR> RequestUseItemAsync(ItemUid itemUID, bool useProgress)
    {
        var isPotion = RecordHost.Player.consume_inventory.Find(stack => stack.item_uid == itemUID)?.GetItemUseType() == eItemUseType.Potion;
        var answer = eSERVER_ERROR.FAILURE;
        await Requests.Ask(server => server.ItemUse(new ItemUIDInfo { item_uid = itemUID, item_count = 1 }), Hear, quiet: !useProgress, refused: reply =>
        {
            Hear(reply);
            return true;
        });
        if (isPotion && answer == eSERVER_ERROR.SUCCESS) Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UsePotion, (ulong)itemUID);
        return answer;

        void Hear(MultiGame.ServerPrx.TwowayResponseObject_ItemUse__ reply) => answer = reply.ret__;
    }
}
