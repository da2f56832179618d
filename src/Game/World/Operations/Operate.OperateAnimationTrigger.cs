/*
 * Fires an animator trigger by hashing TriggerName at each call; a Target that is missing or gone
 * is passed over.
 */
namespace Game;

public partial class Operate
{
    /// <summary>Sets something in motion.</summary>
    [Authored]
    public sealed partial class OperateAnimationTrigger : OperateItem
    {
        public Animator? Target;
        public string TriggerName = "";

        public override void Do(TriggerBase? trigger, Commander? actor) => Target.Live()?.SetTrigger(TextHash.Of(TriggerName));
    }
}
