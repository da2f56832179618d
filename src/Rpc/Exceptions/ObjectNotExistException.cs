namespace ZozivuVIR;

/// <summary>The peer holds no object under the servant id that the call named.</summary>
public sealed class ObjectNotExistException(uint name) : Exception
{
    /// <summary>The servant id that was called.</summary>
    public uint Name => name;
}
