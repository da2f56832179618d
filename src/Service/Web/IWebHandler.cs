namespace Service;

/// <summary>Answers the web requests below one path. The server finds every class that implements it.</summary>
internal interface IWebHandler
{
    /// <summary>The path, or the beginning of all paths when it ends in a slash.</summary>
    static abstract string Path { get; }

    /// <summary>The answer: JSON, or the bytes of a file; null when there is nothing under this address.</summary>
    static abstract WebAnswer? Answer(GameService service, WebRequest request);
}
