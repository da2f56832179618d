using System.Globalization;
using System.Text.Json.Nodes;
using TBL.RewardTable;

namespace Service;

/// <summary>Lets a test fill a mailbox: "/test/letters/NAME/COUNT" sends so many letters with a piece of gold in each; "/test/letters/NAME/COUNT/FromOtherPlayer" as if players had written them.</summary>
internal sealed class SendLetters : IWebHandler
{
    public static string Path => "/test/letters/";

    public static WebAnswer? Answer(GameService service, WebRequest request)
    {
        if (!service.Options.IsTest || request.Rest.Split('/') is not [var name, var number, .. var rest] || !int.TryParse(number, CultureInfo.InvariantCulture, out var count)) return null;
        if (service.Online.Values.FirstOrDefault(player => player.Selected?.Name == name) is not { } player) return null;
        var kind = rest is [var other] && Enum.TryParse<eMailType>(other, out var named) ? named : eMailType.Event;
        player.Do(deed =>
        {
            for (var i = 0; i < count; i++) deed.Mine.Send(kind, [new RewardPart(RewardKind.Cost, (int)eCostType.Gold, 1)]);
        });
        return WebAnswer.Of(new JsonObject { ["letters"] = count });
    }
}
