namespace Game;

public partial class Operate
{
    /// <summary>Says how much is healed; the channel does it.</summary>
    [Authored]
    public sealed partial class OperateHeal : OperateItem
    {
        public int Heal;
    }
}
