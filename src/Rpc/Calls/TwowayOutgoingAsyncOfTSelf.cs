using System.Runtime.ExceptionServices;
using System.Threading.Tasks.Sources;

namespace ZozivuVIR;

/// <summary>The part of a two-way call that knows the class of its results.</summary>
public abstract class TwowayOutgoingAsync<TSelf> : TwowayOutgoingAsync, IValueTaskSource<TSelf>
    where TSelf : TwowayOutgoingAsync<TSelf>, new()
{
    internal ValueTask<TSelf> Task => new(this, 0);

    TSelf IValueTaskSource<TSelf>.GetResult(short token)
    {
        if (Error != null) ExceptionDispatchInfo.Throw(Error);
        return IsVoid ? new TSelf() : (TSelf)this;
    }

    ValueTaskSourceStatus IValueTaskSource<TSelf>.GetStatus(short token) => Status;

    void IValueTaskSource<TSelf>.OnCompleted(Action<object?> continuation, object? state, short token,
        ValueTaskSourceOnCompletedFlags flags) => OnCompleted(continuation, state, flags);
}
