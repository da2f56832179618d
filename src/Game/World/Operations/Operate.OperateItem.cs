namespace Game;

public partial class Operate
{
    /// <summary>One thing that happens. Kinds without an effect here only tell the channel's designers what they mean.</summary>
    [Authored]
    public abstract partial class OperateItem
    {
        protected const int None = -1;

        /// <param name="trigger">What fired, if anything.</param>
        /// <param name="actor">Who caused it, if anybody.</param>
        public virtual void Do(TriggerBase? trigger, Commander? actor) { }

        protected static void NoteEfficacy(int id, Commander actor) => Log.Info($"Operate -> Efficacy : {id}  to: {actor}");
    }
}
