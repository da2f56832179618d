namespace Game;

/// <summary>A server refused something with a code.</summary>
public sealed class ErrorCodeException(eSERVER_ERROR errorCode) : Exception($"The server answered {errorCode}.")
{
    public eSERVER_ERROR ErrorCode { get; } = errorCode;
}
