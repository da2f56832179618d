using DB.game.pc.guild;

namespace Game;

public static partial class GuildManager
{
    /// <summary>The own character's guild records; none before the lobby sent them.</summary>
    public static GuildInfo? Info => null;

    public static void SetGuildEmblem(UI_DyeImage dyeImage, int emblemId) => Unbuilt.Tell();
}
