using System.Threading.Tasks.Sources;
using ZozivuVIR.StreamExtensions;

namespace ZozivuVIR;

/// <summary>
/// A two-way call on its way and, once answered, its results: the one object that a call allocates. The response class of each
/// operation derives from <see cref="TwowayOutgoingAsync{TSelf}"/>.
/// </summary>
public abstract class TwowayOutgoingAsync
{
    private static readonly Action<object?> s_completed = _ => { };

    private ObjectPrxHelperBase? _proxy;
    private Transceiver? _connection;
    private string _operation = "";
    private bool _throwsWhenLost;
    private Action<object?>? _continuation;
    private object? _state;
    private SynchronizationContext? _context;

    private protected ValueTaskSourceStatus Status =>
        _continuation != s_completed ? ValueTaskSourceStatus.Pending
        : Error == null ? ValueTaskSourceStatus.Succeeded : ValueTaskSourceStatus.Faulted;

    /// <summary>What the await throws.</summary>
    private protected Exception? Error { get; private set; }

    /// <summary>The call failed and its caller gets default values; what was read so far does not count.</summary>
    private protected bool IsVoid { get; private set; }

    /// <summary>Reads the results in their order; <paramref name="connection"/> is the one that the reply came on.</summary>
    protected abstract void Read(ref BinaryReader reader, Transceiver connection);

    internal void Begin(ObjectPrxHelperBase proxy, Transceiver connection, string operation, bool throwsWhenLost) =>
        (_proxy, _connection, _operation, _throwsWhenLost) = (proxy, connection, operation, throwsWhenLost);

    /// <summary>Takes the reply, on the main thread, and lets the caller go on before anything that arrived later is handled.</summary>
    internal void Result(ref BinaryReader reader)
    {
        Exception? answered = null;
        try
        {
            switch ((ResponseType)reader.ReadByte())
            {
                case ResponseType.Success:
                    _proxy!._afterInvoke?.Invoke(_operation);
                    Read(ref reader, _connection!);
                    break;
                case ResponseType.Exception:
                    var message = reader.ReadDecryptString();
                    answered = message == nameof(ObjectNotExistException)
                        ? new ObjectNotExistException(_proxy!.ServantId) : new InvalidOperationException(message);
                    break;
                default:
                    throw new InvalidDataException($"The peer could not carry out {_operation}.");
            }
        }
        catch (Exception exception)
        {
            Fail(exception, mayRunHere: true);
            return;
        }
        var hook = _proxy!._afterInvokeException;
        Complete(mayRunHere: true);
        if (answered != null) hook?.Invoke(_operation, answered);
    }

    /// <summary>Ends the call without results; on a thread that has other work to do, the caller does not go on there.</summary>
    internal void Fail(Exception exception, bool mayRunHere = false)
    {
        if (_throwsWhenLost) Error = exception;
        else IsVoid = true;
        Complete(mayRunHere);
    }

    private protected void OnCompleted(Action<object?> continuation, object? state, ValueTaskSourceOnCompletedFlags flags)
    {
        _state = state;
        if (flags.HasFlag(ValueTaskSourceOnCompletedFlags.UseSchedulingContext)) _context = SynchronizationContext.Current;
        var earlier = Interlocked.CompareExchange(ref _continuation, continuation, null);
        if (earlier == s_completed) Continue(continuation, mayRunHere: false);
        else if (earlier != null) throw new InvalidOperationException("A call is awaited once.");
    }

    private void Complete(bool mayRunHere)
    {
        (_proxy, _connection) = (null, null);
        if (Interlocked.Exchange(ref _continuation, s_completed) is { } continuation) Continue(continuation, mayRunHere);
    }

    // A caller that waits on the main thread resumes inside the job of its reply; posting it anew would let pushes overtake it.
    private void Continue(Action<object?> continuation, bool mayRunHere)
    {
        // Whoever keeps the results must not keep the waiting method with them.
        var (context, state) = (_context, _state);
        (_context, _state) = (null, null);
        if (mayRunHere && (context == null || context == SynchronizationContext.Current)) continuation(state);
        else if (context != null) context.Post(continuation.Invoke, state);
        else ThreadPool.UnsafeQueueUserWorkItem(continuation, state, preferLocal: true);
    }
}
