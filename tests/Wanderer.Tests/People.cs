/*
 * Compares the people whom the service reports around the player with the Player components in the
 * scene. Compare pairs the two sides by character and reports who is missing, who should be gone
 * and, through Differences, what is shown otherwise about those found on both. An empty list means
 * that they agree.
 */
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
        // Players without NetInfo are left out, as they have no character to be paired by; two
        // with the same one would make ToDictionary throw.
        var seen = Scenes.FindComponents<Player>().Where(static one => one.NetInfo is not null).ToDictionary(static one => one.NetInfo!.CharacterUID);
        // Who falls in a battle is carried away.
        return
        [
            .. told.Where(one => seen.ContainsKey(one.CharacterUID)).SelectMany(one => Differences(one, seen[one.CharacterUID])),
            .. told.Where(one => one.HealthPoint > 0 && !seen.ContainsKey(one.CharacterUID)).Select(static one => $"Somebody is there and not seen\n  {one.name}"),
            .. seen.Where(one => !Array.Exists(told, other => other.CharacterUID == one.Key)).Select(static one => $"Somebody has left and is still seen\n  {one.Value.DisplayName}"),
        ];
    }

    /// <summary>
    /// A fact that cannot be judged gets the told value on both sides, so that it counts as equal.
    /// Somebody 2 metres from his told place passes that way; at 3 metres he is reported with both
    /// places.
    /// </summary>
    private static IEnumerable<string> Differences(NetPlayer told, Player seen)
    {
        var info = seen.NetInfo!;
        // Decides twice: the player's own level is compared even in a town, and the facts added
        // further down are left out for him.
        var isOwn = seen == OwnPlayer.Current;
        (string What, object Is, object IsSeen)[] facts =
        [
            ("life", told.HealthPoint > 0, !seen.Battle.IsDeathState),
            // In a town no gauge tells it of others.
            ("level", told.level, isOwn || Level.Instance.Live()!.IsInBattle ? seen.Stat.level : told.level),
            ("title", told.CharacterInfo.TitleID, info.CharacterInfo.TitleID),
            ("greatest health", told.MaxHealthPoint, seen.Battle.MaxHealthPoint),
            // Whom the service moves walks on meanwhile.
            ("place", told.position, told.authority_network_scene_id == -1 || Vector3.Distance(told.position, seen.Transform.Position) < Step ? told.position : seen.Transform.Position),
        ];
        // Of himself the player sees what his records say.
        if (!isOwn) facts =
        [
            .. facts,
            ("guild", told.guild_info.guild_name, info.guild_info.guild_name),
            ("guardian", told.GuardianInfo.GuardianID, info.GuardianInfo.GuardianID),
            ("equipment", Tell(told.equipment.Select(static item => item.item_id)), Tell(info.equipment.Select(static item => item.item_id))),
            ("costume", Tell(told.costumeEquipment.Select(static item => item.item_id)), Tell(info.costumeEquipment.Select(static item => item.item_id))),
        ];
        var who = isOwn ? "The player" : "Somebody else";
        // Equals looks at the values inside; == on two objects would compare references, and equal
        // numbers in separate boxes would count as different.
        return facts.Where(static fact => !fact.Is.Equals(fact.IsSeen)).Select(fact => $"{who} has another {fact.What} than is seen\n  {fact.Is}, not {fact.IsSeen}");
    }

    /// <summary>
    /// Sorted, so that the same items in another order give the same text: 7 3 and 3 7 both become
    /// 3 7.
    /// </summary>
    private static string Tell(IEnumerable<ItemId> items) => string.Join(' ', items.Order());
}
