namespace Service;

/// <summary>How much a monster minds each of its attackers, and what each has done to it.</summary>
internal sealed class Hate
{
    private readonly Dictionary<Hero, float> _all = [];

    /// <summary>Whoever falls or steps back has had his part in the fight all the same.</summary>
    private readonly Dictionary<Hero, int> _damage = [];

    public bool IsEmpty => _all.Count == 0;

    /// <summary>Whom it minds most.</summary>
    public Hero? Highest
    {
        get
        {
            var (highest, most) = ((Hero?)null, -1f);
            foreach (var (hero, hate) in _all)
                if (hate > most) (highest, most) = (hero, hate);
            return highest;
        }
    }

    public void Add(Hero hero, float hate, int damage)
    {
        _all[hero] = _all.GetValueOrDefault(hero) + hate;
        _damage[hero] = _damage.GetValueOrDefault(hero) + damage;
    }

    public bool Knows(Hero hero) => _all.ContainsKey(hero);

    /// <summary>Somebody has left for good.</summary>
    public void Forget(Hero hero)
    {
        _all.Remove(hero);
        _damage.Remove(hero);
    }

    /// <summary>Minds nobody any more who is dead or too far away.</summary>
    public void Keep(Func<Hero, bool> isStillThere)
    {
        foreach (var hero in _all.Keys)
            if (!isStillThere(hero)) _all.Remove(hero);
    }

    public void Clear()
    {
        _all.Clear();
        _damage.Clear();
    }

    /// <summary>Everybody who did at least this part of all damage.</summary>
    public IEnumerable<Hero> Contributors(float part)
    {
        var all = _damage.Values.Sum();
        return _damage.Where(share => share.Value >= all * part).Select(static share => share.Key);
    }
}
