namespace Engine;

/// <summary>An operation with a result of a known type.</summary>
public sealed class AsyncOperation<T> : AsyncOperation where T : class
{
    internal AsyncOperation() { }

    public new T? Result => (T?)base.Result;

    public new AsyncOperation<T> GetAwaiter() => this;

    public new T? GetResult() => Result;
}
