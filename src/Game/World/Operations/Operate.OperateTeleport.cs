/*
 * Moves the actor to Destination, provided that both the destination and the actor are still there
 * when it fires.
 */
namespace Game;

public partial class Operate
{
    /// <summary>Puts somebody elsewhere.</summary>
    [Authored]
    public sealed partial class OperateTeleport : OperateItem
    {
        public Transform? Destination;

        public override void Do(TriggerBase? trigger, Commander? actor)
        {
            if (Destination) actor.Live()?.Teleport(Destination);
        }
    }
}
