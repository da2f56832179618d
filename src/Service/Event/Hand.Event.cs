namespace Service;

internal sealed partial class Hand
{
    public Events Events => new(deed, this);

    public Attendance Attendance => new(deed, this);

    /// <summary>What the screens show, too: a price, lower while an event runs.</summary>
    public int PriceNow(eCostValueDiscountContentsType type, int price) => PriceEvents.Reduce(type, price, deed.Now);

    /// <summary>Sends a reward. Experience cannot be sent.</summary>
    public void Send(eMailType kind, TBL.RewardTable.FixedReward reward) => Send(kind, reward.Parts(Tables.class_type, Enum.GetValues<TBL.RewardTable.RewardKind>()));
}
