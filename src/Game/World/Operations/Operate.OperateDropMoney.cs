/*
 * Reveals the coin object when Money is above zero; the amount only decides this and is not handed
 * on.
 */
namespace Game;

public partial class Operate
{
    /// <summary>Shows money that lies there.</summary>
    [Authored]
    public sealed partial class OperateDropMoney : OperateItem
    {
        public int Money;
        public SceneObject? coinObject;

        public override void Do(TriggerBase? trigger, Commander? actor)
        {
            if (Money > 0) coinObject.Live()?.SetActive(true);
        }
    }
}
