namespace TBL.ClientOnlyTable;

/// <summary>Videos that quest events play.</summary>
[Sheet]
public sealed partial class ClientOnlyMovieClipPlay
{
    [Key] public readonly int ID;
    public readonly string ClientOnlyMovieClipPlayPath; // asset path of the video clip
    public readonly bool IsBoss;
}
