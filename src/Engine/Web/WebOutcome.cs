namespace Engine;

public enum WebOutcome
{
    /// <summary>Not sent, or still on its way.</summary>
    None,
    Success,

    /// <summary>No answer came: a bad address, no connection, or it broke off.</summary>
    TransportError,

    /// <summary>The server answered with a status of 400 or more; its body can be read.</summary>
    HttpError,
}
