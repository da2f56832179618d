namespace ZozivuVIR;

/// <summary>The interface of the servant that was called has no such operation.</summary>
public sealed class OperationNotExistException : Exception
{
    public OperationNotExistException() { }

    public OperationNotExistException(string message) : base(message) { }
}
