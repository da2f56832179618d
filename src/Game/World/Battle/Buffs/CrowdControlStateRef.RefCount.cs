namespace Game;

public sealed partial class CrowdControlStateRef
{
    /// <summary>How many buffs of one kind are on the character.</summary>
    public sealed class RefCount
    {
        internal OnStateChange? onStateChange;

        public int Counter { get; internal set; }
    }
}
