using DB.game.guild;
using Game.Tests.Net;

namespace Game.Tests.Features.Guild;

/// <summary>Nobody stays on the grounds of a guild to which he does not belong any more.</summary>
public sealed class LostGroundTests() : ChannelHost(world: eWorldType.Guild)
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_is_put_out_leaves_as_soon_as_he_is_there(bool stillLoads)
    {
        var guild = GuildTables.Create();
        guild.info.guild_uid = 1;
        GuildManager.InitGuildTables(guild, eGuildUpdateType.None);
        // The hall lies behind a door of this zone.
        var way = Global.DataManager.GameDataTable.recent_play_zone;
        (way.zone_type, way.world_map_id) = (eWorldType.Guild, 1);
        Global.IsTransitionScene = stillLoads;
        GuildManager.InitGuildTables(GuildTables.Create(), eGuildUpdateType.MemberKickOut);
        Frames(3);
        Assert.Equal(stillLoads ? eWorldType.Guild : eWorldType.Town, way.zone_type);
        Global.IsTransitionScene = false;
        FramesUntil(() => way.zone_type == eWorldType.Town);
    }
}
