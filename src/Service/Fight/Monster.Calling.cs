/*
 * Lets a monster bring others into its channel when a skill that names a Summon row finishes. Call
 * fills up the missing ones, PlaceFor finds where each stands, and EndCalled lets them perish when
 * the caller dies or vanishes. Through _master, the death of a called one pays no winners, and it
 * is removed from the channel once its body is gone.
 */
using System.Numerics;
using LevelDesign;
using MultiGame;
using TBL.Skill;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Service;

// Monsters that call others. Who was called fights for them, leaves nothing behind, and goes with them or when its time is over.
internal sealed partial class Monster
{
    private readonly List<Monster> _called = [];
    private Monster? _master;
    /// <summary>
    /// Step lets it perish from this moment on; with the default, time alone does not end it.
    /// </summary>
    private DateTime _leaves = DateTime.MaxValue;

    /// <summary>Never more at once than one call brings.</summary>
    private void Call(Summon row)
    {
        if (!MonsterRow.Map_.TryGetValue(row.SummonID, out var kind)) return;
        _called.RemoveAll(static called => !called.IsAlive);
        // Counts on from the living ones of this kind: with a SummonCount of 3 and one alive, i
        // runs through 1 and 2, so two come.
        for (var i = _called.Count(called => called._row == kind); i < row.SummonCount; i++)
        {
            var place = PlaceFor(row, i);
            var spawn = new LDSpawnObject
            {
                _networkSceneID = Channel.NewSceneId(),
                _objectType = eObjectType.MONSTER,
                _tblID = kind.Monster_ID,
                _position = place.position,
                _radY = place.radY,
            };
            var called = new Monster(Channel, spawn, kind, (short)Math.Max(1, _level + row.DeltaLevel), respawn: null) { _master = this };
            if (row.NaturalDeathTime > 0) called._leaves = DB.RecordHost.Now() + TimeSpan.FromSeconds(row.NaturalDeathTime);
            called.Net.SummonerType = eObjectType.MONSTER;
            _called.Add(called);
            Channel.Add(called);
            Channel.Tell(client => client.OnJoin(called.Describe()));
            if (TBL.Buff.BuffInfo.Map_.TryGetValue(row.BuffID, out var buff)) called.Buffs.Receive(buff, this);
            // A hate of 1 gives it a prey at its first step even if its temper is not offensive,
            // as long as that one stands within its grounds.
            if (Prey is { } prey) called._hate.Add(prey, 1);
        }
    }

    /// <summary>At one of the places that the level has for it, else around where it stands or lives.</summary>
    private Position PlaceFor(Summon row, int index)
    {
        if (row.SummonPositionType is eSummonPositionType.LDSummonPosition or eSummonPositionType.LDSummonPositionRandom)
        {
            var places = Array.FindAll(Channel.Level?._summonSpawnPoints ?? [], place => place.SummonerId == _row.Monster_ID);
            if (places.Length > 0)
            {
                var place = places[row.SummonPositionType == eSummonPositionType.LDSummonPosition ? index % places.Length : Random.Shared.Next(places.Length)];
                return new Position(place.Position, place.radY);
            }
        }
        var center = row.SummonPositionType == eSummonPositionType.SummonerSpawnPosition ? _place._position : Position;
        // Each index keeps to the first half of its own slice: of 4, index 1 gets 90 to 135
        // degrees, so no two of one call share a direction.
        var direction = MathF.Tau * (index + Random.Shared.NextSingle() / 2) / Math.Max(1, (int)row.SummonCount);
        var distance = row.RadiusMin + (Math.Max(row.RadiusMin, row.RadiusMax) - row.RadiusMin) * Random.Shared.NextSingle();
        return new Position(Channel.Edges.Stop(center, center + distance * new Vector3(MathF.Sin(direction), 0, MathF.Cos(direction))), direction);
    }

    private void EndCalled()
    {
        foreach (var called in _called) called.Perish();
        _called.Clear();
    }
}
