namespace Service;

internal sealed partial class Hand
{
    public Events Events => new(deed, this);

    public Attendance Attendance => new(deed, this);

    /// <summary>Sends a reward. Experience cannot be sent.</summary>
    public void Send(eMailType kind, TBL.RewardTable.FixedReward reward) => Send(kind, reward.Parts(Tables.class_type, Enum.GetValues<TBL.RewardTable.RewardKind>()));
}
