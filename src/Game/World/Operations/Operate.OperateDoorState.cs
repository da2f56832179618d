/*
 * Schedules a door's Open or Close by method name after Delay seconds.
 */
namespace Game;

public partial class Operate
{
    /// <summary>Opens or closes a door.</summary>
    [Authored]
    public sealed partial class OperateDoorState : OperateItem
    {
        public enum DoorStateType
        {
            Door_Open = 0,
            Door_Close = 1,
        }

        public DoorStateType Type;
        public DoorProp? Target;

        /// <summary>Seconds until then.</summary>
        public float Delay;

        public override void Do(TriggerBase? trigger, Commander? actor)
        {
            // Only Door_Open opens; any other value closes. The names come from nameof, so
            // renaming a DoorProp method keeps the call in step.
            Target.Live()?.CallLater(Type == DoorStateType.Door_Open ? nameof(DoorProp.Open) : nameof(DoorProp.Close), Delay);
        }
    }
}
