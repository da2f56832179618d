namespace Service;

// The books in which a character's finds and victories are written down.
internal sealed partial class Hand
{
    public ItemBook ItemBook => new(Tables);

    public BossBook BossBook => new(Tables);

    /// <summary>Gives what the books owe, and has the client show it.</summary>
    public void GiveFromBooks(eRewardReasonType reason, IEnumerable<int> rewards, eSERVER_ERROR otherwise, FieldSession field)
    {
        var given = GiveFixed(reason, rewards, otherwise);
        deed.Then(() => field.Client!.OnDropReward(0, field.SceneId, given));
    }
}
