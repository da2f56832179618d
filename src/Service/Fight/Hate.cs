namespace Service;

/// <summary>How much a monster minds each of its attackers.</summary>
internal sealed class Hate
{
    private readonly Dictionary<Hero, (float Hate, int Damage)> _all = [];

    public bool IsEmpty => _all.Count == 0;

    /// <summary>Whom it minds most.</summary>
    public Hero? Highest
    {
        get
        {
            var (highest, most) = ((Hero?)null, -1f);
            foreach (var (hero, (hate, _)) in _all)
                if (hate > most) (highest, most) = (hero, hate);
            return highest;
        }
    }

    public void Add(Hero hero, float hate, int damage)
    {
        var earlier = _all.GetValueOrDefault(hero);
        _all[hero] = (earlier.Hate + hate, earlier.Damage + damage);
    }

    public bool Knows(Hero hero) => _all.ContainsKey(hero);

    public void Forget(Hero hero) => _all.Remove(hero);

    /// <summary>Forgets who is dead, gone or too far away.</summary>
    public void Keep(Func<Hero, bool> isStillThere)
    {
        foreach (var hero in _all.Keys)
            if (!isStillThere(hero)) _all.Remove(hero);
    }

    public void Clear() => _all.Clear();

    /// <summary>Everybody who did at least this part of all damage.</summary>
    public IEnumerable<Hero> Contributors(float part)
    {
        var all = _all.Values.Sum(static share => share.Damage);
        return _all.Where(share => share.Value.Damage >= all * part).Select(static share => share.Key);
    }
}
