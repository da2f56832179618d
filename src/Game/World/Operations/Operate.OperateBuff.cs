namespace Game;

public partial class Operate
{
    /// <summary>Names a buff; the channel gives it.</summary>
    [Authored]
    public sealed partial class OperateBuff : OperateItem
    {
        public bool bOn;
        public int TargetGroupID;
        public int buffID;
    }
}
