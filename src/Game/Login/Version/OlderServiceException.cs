namespace Game;

/// <summary>The service plays only versions that are older than this one.</summary>
/// <param name="served">The newest of them.</param>
public sealed class OlderServiceException(Version served) : Exception
{
    public Version Served { get; } = served;
}
