using System.Numerics;
using MultiGame;

namespace Game.Tests.Wandering;

/// <summary>Does the player see the others as somebody would who came just now?</summary>
internal static class People
{
    /// <summary>Metres that somebody may still have to go, or to fall.</summary>
    private const float Step = 3;

    public static List<string> Ask(Wanderer player) => player.Settle(() => Compare(player));

    private static List<string> Compare(Wanderer player)
    {
        if (player.AskService("people/{0}") is not { } people) return ["The service does not know where the player is"];
        var told = people.AsArray().Select(static one => Records.Read<NetPlayer>(one!.GetValue<string>())).ToArray();
        var seen = Scenes.FindComponents<Player>().Where(static one => one.NetInfo is not null).ToDictionary(static one => one.NetInfo!.CharacterUID);
        return [.. told.SelectMany(one => seen.TryGetValue(one.CharacterUID, out var known) ? Differences(one, known) : [$"{one.name} is not seen"]),
            .. seen.Where(one => !Array.Exists(told, other => other.CharacterUID == one.Key)).Select(static one => $"{one.Value.DisplayName} has left and is still seen")];
    }

    private static IEnumerable<string> Differences(NetPlayer told, Player seen)
    {
        var info = seen.NetInfo!;
        (string What, object Is, object IsSeen)[] facts =
        [
            ("life", told.HealthPoint > 0, !seen.Battle.IsDeathState),
            ("level", told.level, seen.Stat.level),
            ("title", told.CharacterInfo.TitleID, info.CharacterInfo.TitleID),
            ("guild", told.guild_info.guild_name, info.guild_info.guild_name),
            ("guardian", told.GuardianInfo.GuardianID, info.GuardianInfo.GuardianID),
            ("equipment", string.Join(' ', told.equipment.Select(static item => item.item_id).Order()), string.Join(' ', info.equipment.Select(static item => item.item_id).Order())),
            ("costume", string.Join(' ', told.costumeEquipment.Select(static item => item.item_id).Order()), string.Join(' ', info.costumeEquipment.Select(static item => item.item_id).Order())),
            ("place", true, Vector3.Distance(told.position, seen.Transform.Position) < Step),
        ];
        var who = seen == OwnPlayer.Current ? "The player" : "Somebody else";
        return facts.Where(static fact => !fact.Is.Equals(fact.IsSeen)).Select(fact => $"{who} has another {fact.What} than is seen: {fact.Is}, not {fact.IsSeen}");
    }
}
