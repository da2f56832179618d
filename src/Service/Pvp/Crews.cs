using LevelDesign;
using MultiGame;
using Shared;

namespace Service;

/// <summary>The two sides of a battle between players.</summary>
internal static class Crews
{
    /// <summary>Where somebody of a side begins, or gets up again. Each has a place of his own.</summary>
    public static Position PlaceOf(FieldChannel channel, eTeamType team, int order, ePositionType kind)
    {
        LDBattlePlayerSpawnInfo[] places = [.. (channel.Level?._battle_player_spawn_infos ?? []).Where(place => place.TeamType == team && place.PositionType == kind)];
        if (places.Length == 0) return channel.Entrance;
        var place = places[order % places.Length];
        return new Position(place.Position, place.radY);
    }

    /// <summary>Divides people so that both sides are about as strong, and equally many as far as that goes.</summary>
    /// <param name="people">Neighbours in this order come to different sides.</param>
    public static (List<T> Blue, List<T> Red) Divide<T>(IOrderedEnumerable<T> people, Func<T, int> strengthOf)
    {
        List<T> blue = [], red = [];
        foreach (var pair in people.ThenByDescending(strengthOf).Chunk(2))
        {
            var (weaker, stronger) = blue.Sum(strengthOf) <= red.Sum(strengthOf) ? (blue, red) : (red, blue);
            Array.Sort(pair, (one, other) => strengthOf(other).CompareTo(strengthOf(one)));
            weaker.Add(pair[0]);
            if (pair.Length > 1) stronger.Add(pair[1]);
        }
        return (blue, red);
    }
}
