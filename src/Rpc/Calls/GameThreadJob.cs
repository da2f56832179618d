namespace ZozivuVIR;

/// <summary>
/// One piece of work that a connection has for the main thread, with a copy of the message that it is about. Jobs are used
/// again; one thread at a time has a job.
/// </summary>
public sealed class GameThreadJob
{
    private const int FirstSize = 256, LargestKept = 16384;

    private byte[] _message = new byte[FirstSize];
    private GameWorkType _workType;
    private int _length;
    private Current _current;
    private object? _target;
    private object? _argument;

    internal GameThreadJob Request(ObjectImpl servant, Current current, ref BinaryReader reader)
    {
        _current = current;
        Copy(ref reader);
        return For(GameWorkType.Request, servant);
    }

    internal GameThreadJob Response(TwowayOutgoingAsync call, ref BinaryReader reader)
    {
        Copy(ref reader);
        return For(GameWorkType.Response, call);
    }

    internal GameThreadJob For(GameWorkType workType, object target, object? argument = null)
    {
        (_workType, _target, _argument) = (workType, target, argument);
        return this;
    }

    /// <summary>Does the work and goes back to the free jobs; a failure is logged and goes no further.</summary>
    internal void Process()
    {
        try
        {
            var reader = new BinaryReader(_message, 0, _length);
            switch (_workType)
            {
                case GameWorkType.Request: ((ObjectImpl)_target!).Dispatch__(ref reader, _current); break;
                case GameWorkType.Response: ((TwowayOutgoingAsync)_target!).Result(ref reader); break;
                case GameWorkType.HeartBeat: ((IConnectionCallback)_target!).Heartbeat(); break;
                case GameWorkType.Closed: ((IConnectionCallback)_target!).Closed(); break;
                case GameWorkType.Exception: ((Action<Exception>)_target!)((Exception)_argument!); break;
                case GameWorkType.InvokeAction: ((Action<Transceiver>)_target!)((Transceiver)_argument!); break;
            }
        }
        catch (Exception exception)
        {
            (_current.Log ?? GameThreadJobWorker.Log).Error($"{_workType} of {_target?.GetType().Name}, operation 0x{_current.OperationId:X8}, failed", exception);
        }
        GameThreadJobWorker.Return(this);
    }

    internal void Clear()
    {
        (_target, _argument, _current, _length) = (null, null, default, 0);
        if (_message.Length > LargestKept) _message = new byte[FirstSize];
    }

    private void Copy(ref BinaryReader reader)
    {
        _length = reader.Remaining;
        if (_length > _message.Length) _message = new byte[Math.Max(_length, 2 * _message.Length)];
        reader.ReadBytes(_length).CopyTo(_message);
    }
}
