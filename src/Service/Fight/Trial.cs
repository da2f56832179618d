using TBL.QTEEvent;

namespace Service;

/// <summary>Players who fight a boss all have to press within a few seconds. Who falls or leaves meanwhile is not waited for.</summary>
internal sealed class Trial
{
    private readonly Monster _boss;
    private readonly FieldChannel _channel;
    private readonly QTEEvent _row;
    private readonly Hero[] _heroes;
    private readonly Action<bool> _onEnd;
    private readonly HashSet<Hero> _quick = [];
    private bool _isOver;

    public Trial(Monster boss, FieldChannel channel, QTEEvent row, Hero[] heroes, Action<bool> onEnd)
    {
        (_boss, _channel, _row, _heroes, _onEnd) = (boss, channel, row, heroes, onEnd);
        var end = DB.RecordHost.Now() + TimeSpan.FromSeconds(row.EventTime);
        foreach (var hero in heroes)
        {
            hero.Session.Client!.OnStartQTE(boss.SceneId, end);
            if (row.MessageID > 0) hero.Session.Client!.CharacterWarningMessage(boss.SceneId, row.MessageID, "", row.EventTime, 0, true);
        }
        channel.Timetable.Add(end, () => End(IsWon));
    }

    private IEnumerable<Hero> Present => _heroes.Where(hero => hero.IsAlive && _channel.Members.Contains(hero.Session));

    private bool IsWon => Present.Any() && Present.All(_quick.Contains);

    public void Signal(Hero hero)
    {
        if (_isOver || !_heroes.Contains(hero) || !hero.IsAlive || !_quick.Add(hero)) return;
        Tell(other => other.Session.Client!.TouchSignalInQTEBrd(_boss.SceneId, hero.SceneId));
        if (IsWon) End(true);
    }

    public void End(bool isWon)
    {
        if (_isOver) return;
        _isOver = true;
        Tell(hero => hero.Session.Client!.OnEndQTE(isWon, _boss.SceneId));
        if (isWon)
            foreach (var hero in _quick) hero.Session.RewardTrial(_row.DropID.ElementAtOrDefault(_quick.Count - 1));
        _onEnd(isWon);
    }

    /// <summary>The fallen see it, too.</summary>
    private void Tell(Action<Hero> push)
    {
        foreach (var hero in _heroes)
            if (_channel.Members.Contains(hero.Session)) push(hero);
    }
}
