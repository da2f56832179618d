namespace Service;

/// <summary>What the servants of all interfaces do alike.</summary>
internal static class Requests
{
    /// <summary>Refuses a request that nothing is written for, with code 0, which the client shows as a message.</summary>
    public static void Refuse(string operation, Action answer, Current current)
    {
        (current.Log ?? GameService.Log).Warning($"{operation} is not served yet.");
        answer();
    }
}
