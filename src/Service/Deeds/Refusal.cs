namespace Service;

/// <summary>Ends a deed: everything is as it was before, and the client is told why.</summary>
internal sealed class Refusal(eSERVER_ERROR code, Notice? notice = null) : Exception
{
    public eSERVER_ERROR Code => code;

    /// <summary>The reason in words, where no code has it.</summary>
    public Notice? Notice => notice;
}
