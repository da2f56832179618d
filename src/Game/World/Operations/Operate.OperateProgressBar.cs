/*
 * Gives the actor a progress bar of Duration seconds; 0 means no bar, and so does a missing actor.
 */
namespace Game;

public partial class Operate
{
    /// <summary>Shows how long something still takes.</summary>
    [Authored]
    public sealed partial class OperateProgressBar : OperateItem
    {
        public float Duration;

        public override void Do(TriggerBase? trigger, Commander? actor)
        {
            if (Duration != 0) actor.Live()?.AddProgressBar(Duration);
        }
    }
}
