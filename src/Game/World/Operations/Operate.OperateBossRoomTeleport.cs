namespace Game;

public partial class Operate
{
    /// <summary>Says that the way leads to a boss; the channel puts everybody there.</summary>
    [Authored]
    public sealed partial class OperateBossRoomTeleport : OperateItem
    {
        public bool bossRoomTeleport;
    }
}
