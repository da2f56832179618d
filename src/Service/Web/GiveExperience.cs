/*
 * Turns a test address of exactly a name and a number into a monster-kill reward for an online
 * character, built and shown within one deed on that character's player.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Service;

/// <summary>Lets a test rise without a long fight: "/test/experience/NAME/5000" gives so much experience, as a monster does.</summary>
internal sealed class GiveExperience : IWebHandler
{
    public static string Path => "/test/experience/";

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        if (!service.Options.IsTest || request.Rest.Split('/') is not [var name, var number] || !long.TryParse(number, CultureInfo.InvariantCulture, out var amount)) return null;
        // The pattern also demands a field with a client, because the reward is shown through that
        // client; a player who is online without one gets null.
        if (service.Online.Values.FirstOrDefault(player => player.Selected?.Name == name) is not { Field.Client: { } client } player) return null;
        player.Do(deed =>
        {
            var reward = deed.Mine.Reward(eRewardReasonType.MonsterDead);
            reward.AddExperience(amount);
            deed.Then(() => client.OnDropReward(0, player.Field.SceneId, reward.Shown));
        });
        return WebAnswer.Of(new JsonObject { ["experience"] = amount });
    }
}
