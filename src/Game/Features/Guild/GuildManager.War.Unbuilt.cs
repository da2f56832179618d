using DB.game.guild;

namespace Game;

public static partial class GuildManager
{
    /// <summary>The mine war that the player takes part in.</summary>
    public static MineWarState MineWarInfo => InPlay.Of<MineWarState>();

    /// <summary>The guild gets lampstone: tells of it by what it had before.</summary>
    private static void OnMineMineralUpdate(GuildTables? prevGuildTable, GuildTables? updateGuildTable) => Unbuilt.Tell();

    public sealed partial class MineWarState
    {
        public bool _isInMineWar;

        /// <summary>The player is on the attacking side.</summary>
        public bool _isInAttack;
    }
}
