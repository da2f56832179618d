/*
 * Only writes a log line for the actor; -1 means no id is set, while 0 counts as one.
 */
namespace Game;

public partial class Operate
{
    /// <summary>Notes what somebody would be given.</summary>
    [Authored]
    public sealed partial class OperateGiveEfficacy : OperateItem
    {
        public int EfficacyID = None;

        public override void Do(TriggerBase? trigger, Commander? actor)
        {
            if (EfficacyID != None && actor) NoteEfficacy(EfficacyID, actor);
        }
    }
}
