using DB.game;
using OutGame;

namespace Service;

// The books in which a character's finds and victories are written down.
internal sealed partial class Hand
{
    public ItemBook ItemBook => new(Tables);

    public BossBook BossBook => new(Tables);

    /// <summary>Gives what the books owe, and has the client show it as one sum.</summary>
    public void GiveFromBooks(eRewardReasonType reason, IEnumerable<int> rewards, eSERVER_ERROR otherwise, FieldSession field)
    {
        var given = GiveFixed(reason, rewards, otherwise);
        given.costList = [.. given.costList.GroupBy(static cost => cost.type, static (type, costs) => new CostInfo { type = type, value = costs.Sum(static cost => cost.value) })];
        given.consumeItems = [.. given.consumeItems.GroupBy(static stack => stack.item_id, static (_, stacks) =>
        {
            var (last, count) = (stacks.Last(), stacks.Sum(static stack => stack.count));
            last.count = count;
            return last;
        })];
        deed.Then(() => field.Client!.OnDropReward(0, field.SceneId, given));
    }
}
