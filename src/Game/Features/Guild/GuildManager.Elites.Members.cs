namespace Game;

public static partial class GuildManager
{
    /// <summary>Greets an elite monster of the guild.</summary>
    public static void GuildEliteAttendance(int eliteId, Action<bool>? onResult) => Unbuilt.Tell();
}
