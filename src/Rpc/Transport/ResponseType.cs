namespace ZozivuVIR;

/// <summary>How a request ended.</summary>
public enum ResponseType : byte
{
    Failure = 0,
    Success = 1,
    Exception = 2,
}
