namespace ZozivuVIR;

/// <summary>What a job of the main thread does.</summary>
public enum GameWorkType : byte
{
    Request = 0,
    Response = 1,
    HeartBeat = 2,
    Closed = 3,
    Exception = 4,
    InvokeAction = 5,
}
