using TBL.RewardTable;

namespace Service;

// The books in which a character's finds and victories are written down.
internal sealed partial class Hand
{
    public ItemBook ItemBook => new(Tables);

    public BossBook BossBook => new(Tables);

    /// <summary>Whether the things of a reward find a place.</summary>
    public bool HasRoomForReward(int id) =>
        !FixedReward.Map_.TryGetValue(id, out var reward) || reward.Parts(Tables.class_type, RewardKind.Item, RewardKind.ClassItem).All(part => HasRoomFor(part.Id, (int)part.Count));

    /// <summary>Gives what the books owe, and has the client show it.</summary>
    public void GiveFromBooks(eRewardReasonType reason, IEnumerable<int> rewards, eSERVER_ERROR otherwise, FieldSession field)
    {
        var given = GiveFixed(reason, rewards, otherwise);
        deed.Then(() => field.Client!.OnDropReward(0, field.SceneId, given));
    }
}
