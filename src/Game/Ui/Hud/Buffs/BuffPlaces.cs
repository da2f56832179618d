namespace Game;

/// <summary>Fills a row of places for buffs from its beginning.</summary>
internal struct BuffPlaces(IReadOnlyList<BuffIconInfo> places)
{
    /// <summary>How many there were to show, also beyond the last place.</summary>
    public int Count { get; private set; }

    public readonly bool Overflows => Count > places.Count;

    public void Show(in ShownBuff buff)
    {
        if (Next() is not { } place) return;
        if (buff.Group > 0) place.Init(buff.Group, buff.Info, buff.Buff);
        else place.Init(buff.Info, buff.Buff);
    }

    /// <summary>Something that all players enjoy just now.</summary>
    public void Show(DB.account.t_global_buff_system buff) => Next()?.Init(buff);

    public readonly void HideRest()
    {
        for (var i = Count; i < places.Count; i++)
            places[i].Show(false);
    }

    private BuffIconInfo? Next()
    {
        if (Count++ >= places.Count || places[Count - 1].Live() is not { } place) return null;
        place.Owner.SetActive(true);
        return place;
    }
}
