namespace Service;

/// <summary>How much a monster minds each of its attackers, and what each has done to it.</summary>
internal sealed class Hate
{
    private readonly Dictionary<Fighter, float> _all = [];

    /// <summary>Whoever falls or steps back has had his part in the fight all the same.</summary>
    private readonly Dictionary<Hero, int> _damage = [];

    public bool IsEmpty => _all.Count == 0;

    /// <summary>Whom it minds most.</summary>
    public Fighter? Highest
    {
        get
        {
            var (highest, most) = ((Fighter?)null, -1f);
            foreach (var (fighter, hate) in _all)
                if (hate > most) (highest, most) = (fighter, hate);
            return highest;
        }
    }

    public void Add(Fighter provoker, float hate) => _all[provoker] = _all.GetValueOrDefault(provoker) + hate;

    /// <summary>Whoever was hired provokes for himself, and does his work for who hired him.</summary>
    public void Note(Hero hero, int damage) => _damage[hero] = _damage.GetValueOrDefault(hero) + damage;

    public bool Knows(Fighter fighter) => _all.ContainsKey(fighter);

    /// <summary>Somebody has left for good.</summary>
    public void Forget(Hero hero)
    {
        _all.Remove(hero);
        _damage.Remove(hero);
    }

    /// <summary>Minds nobody any more who is dead or too far away.</summary>
    public void Keep(Func<Fighter, bool> isStillThere)
    {
        foreach (var fighter in _all.Keys)
            if (!isStillThere(fighter)) _all.Remove(fighter);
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
