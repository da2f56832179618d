/*
 * Raises the guild of an online test character, founding one first when there is none. Answer
 * reads the four numbers and then either calls Grow at once or leaves that to the callback of
 * Found, because Grow needs a guild to work on. Grow changes the guild, the character's membership
 * and the elites within one deed.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Service;

/// <summary>Lets a test have what a guild works for for months: the grades of its hall and mine, its lampstone and the experience of its elites, "/test/guild/NAME/3/1/500/200".</summary>
internal sealed class GiveGuild : IWebHandler
{
    public static string Path => "/test/guild/";

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        if (!service.Options.IsTest || request.Rest.Split('/') is not [var name, .. var numbers] || numbers.Length != 4) return null;
        // For NAME/3/1/500/200 this gives hall 3, mine 1, lampstone 500 and experience 200.
        var (hall, mine, lampstone, experience) = (Read(0), Read(1), Read(2), Read(3));
        if (service.Online.Values.FirstOrDefault(player => player.Selected?.Name == name) is not { } player) return null;
        // A guild uid of 0 stands for a character without a guild.
        if (player.Character.Guild.guild_info.guild_uid == 0)
        {
            player.Do(static deed => deed.Mine.Give(eCostType.Gold, 1_000_000));
            new GuildAffairs(player).Found((1 << 16) + 1, name, eGuildJoinType.Auto, "", (_, info, tables) =>
            {
                // The client learns of the new guild and its tables before Grow changes them.
                player.Lobby.UpdatePcGuildInfo(eGuildUpdateType.Create, info);
                player.Lobby.SetGuildTables(eGuildUpdateType.Create, tables);
                Grow();
            });
        }
        else
        {
            Grow();
        }
        return WebAnswer.Of(new JsonObject { ["hall"] = hall });

        void Grow() => player.Do(deed =>
        {
            var guild = deed.MyGuild(eGuildMemberAuthority.None).Thing;
            (guild.info.guild_agit_grade, guild.info.guild_mine_grade) = ((short)hall, (short)mine);
            // Lampstone is added, while the grades are set: the same request twice with 500 adds
            // 1000 but leaves the grades as after the first.
            guild.info.guild_mineral += lampstone;
            var member = guild.Member(player.Character.Uid)!;
            (member.character_mineral, member.character_contribution) = (member.character_mineral + lampstone, member.character_contribution + lampstone);
            foreach (var elite in TBL.GuildTable.EliteInfo.Array_) GuildElites.Teach(guild, elite, experience);
        });

        int Read(int place) => int.Parse(numbers[place], CultureInfo.InvariantCulture);
    }
}
