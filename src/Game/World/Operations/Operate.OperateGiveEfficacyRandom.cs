/*
 * Draws one id and logs it for the actor; an id listed twice fills two places in the draw.
 */
namespace Game;

public partial class Operate
{
    /// <summary>Notes one of several.</summary>
    [Authored]
    public sealed partial class OperateGiveEfficacyRandom : OperateItem
    {
        public int[] EfficacyIDs = [];

        public override void Do(TriggerBase? trigger, Commander? actor)
        {
            if (EfficacyIDs.Length > 0 && actor) NoteEfficacy(EfficacyIDs[Dice.Range(0, EfficacyIDs.Length)], actor);
        }
    }
}
