namespace Game;

public sealed partial class StateRefCount
{
    /// <summary>How many hold one state.</summary>
    public sealed class RefCount
    {
        internal OnRefCountChange? onStateChange;
        internal OnRefCountEvent? onInput;

        public int Counter { get; internal set; }

        /// <summary>What the last one brought that entered the state.</summary>
        public string argument { get; internal set; } = "";

        public bool IsOverZero => Counter > 0;
    }
}
