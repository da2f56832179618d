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

    /// <summary>
    /// Divides people so that both sides are about as strong and equally many. Whoever seeks a battle fights beside those he knows, as long as there is
    /// room; strangers come to different sides.
    /// </summary>
    /// <param name="others">Fill the places that are left.</param>
    public static (List<T> Blue, List<T> Red) Divide<T>(IReadOnlyList<T> seekers, IReadOnlyList<T> others, Func<T, T, bool> knows, Func<T, int> strengthOf)
    {
        List<T> blue = [], red = [];
        var size = (seekers.Count + others.Count + 1) / 2;
        foreach (var seeker in seekers)
        {
            var (beside, against) = (blue.Count(other => knows(seeker, other)), red.Count(other => knows(seeker, other)));
            Add(seeker, beside != against ? beside > against : blue.Count <= red.Count);
        }
        foreach (var other in others.OrderByDescending(strengthOf)) Add(other, blue.Sum(strengthOf) <= red.Sum(strengthOf));
        return (blue, red);

        void Add(T one, bool prefersBlue) => (prefersBlue && blue.Count < size || red.Count >= size ? blue : red).Add(one);
    }
}
