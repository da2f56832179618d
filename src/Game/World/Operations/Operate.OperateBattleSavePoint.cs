/*
 * Reports to the actor how long the trigger's collider has been occupied, for the team set here.
 */
namespace Game;

public partial class Operate
{
    /// <summary>Takes a point for a team.</summary>
    [Authored]
    public sealed partial class OperateBattleSavePoint : OperateItem
    {
        public Shared.eTeamType teamType;
        public int SavePointID = None;

        public override void Do(TriggerBase? trigger, Commander? actor)
        {
            // Any trigger other than a ColliderTrigger, null included, has no stay time to report.
            if (SavePointID == None || !actor || trigger is not ColliderTrigger place) return;
            actor.SavePointProgress(teamType, place.stayCoroutine is null ? 0 : place.StayTimer);
        }
    }
}
