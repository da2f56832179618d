namespace Game;

public partial class Operate
{
    /// <summary>Says whether a trigger still fires.</summary>
    [Authored]
    public sealed partial class OperateTriggerState : OperateItem
    {
        public bool enable;
    }
}
