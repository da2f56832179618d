namespace Game;

/// <summary>The player's guild as the servers tell it.</summary>
public static partial class GuildManager
{
    /// <summary>The mine war that the player takes part in.</summary>
    public static MineWarState MineWarInfo { get; } = new();

    public static bool HasGuild() => false;

    public static bool HasAgit() => false;

    /// <summary>Goes to the guild's own territory.</summary>
    public static void RequestJoinGuildAgit() => Unbuilt.Tell();

    public sealed partial class MineWarState
    {
        public bool _isInMineWar;

        /// <summary>The player is on the attacking side.</summary>
        public bool _isInAttack;
    }

    public static void ClearRecommendGuildList() => Unbuilt.Tell();
}
