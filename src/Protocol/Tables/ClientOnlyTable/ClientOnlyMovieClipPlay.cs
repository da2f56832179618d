namespace TBL.ClientOnlyTable;

/// <summary>Videos that quest events play.</summary>
[Sheet]
public sealed partial class ClientOnlyMovieClipPlay
{
    [Key] public readonly int ID;
    /// <summary>Asset path of the video clip.</summary>
    public readonly string ClientOnlyMovieClipPlayPath;
    public readonly bool IsBoss;
}
