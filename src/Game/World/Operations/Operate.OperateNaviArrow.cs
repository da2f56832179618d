namespace Game;

public partial class Operate
{
    /// <summary>Names where an arrow leads.</summary>
    [Authored]
    public sealed partial class OperateNaviArrow : OperateItem
    {
        public ArrowZone? Target;
    }
}
