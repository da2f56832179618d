/*
 * Runs one pressing contest from its announcement to its result. The constructor tells the heroes
 * and plans the deadline; Signal collects presses and ends it early once all who are present have
 * pressed. Plans in the timetable are not withdrawn, so _isOver makes the late ones do nothing.
 */
using MultiGame;
using TBL.QTEEvent;

namespace Service;

/// <summary>Players who fight a boss all have to press within a few seconds. Who falls or leaves meanwhile is not waited for.</summary>
internal sealed class Trial
{
    private static readonly TimeSpan s_slowest = TimeSpan.FromSeconds(1.5);

    private readonly Monster _boss;
    private readonly FieldChannel _channel;
    private readonly QTEEvent _row;
    private readonly Hero[] _heroes;
    private readonly Action<bool> _onEnd;
    private readonly HashSet<Hero> _quick = [];

    /// <summary>Characters who came along without their players: they never fail, but are seen to hold on.</summary>
    private readonly List<Hireling> _helpers;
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
        // IsWon is worked out at the deadline, not now, so a hero who has fallen without pressing
        // no longer spoils it.
        channel.Timetable.Add(end, () => End(IsWon));
        _helpers = [.. channel.Hirelings.Where(static helper => helper is { Stands: true, Net: NetPlayer })];
        foreach (var helper in _helpers.ToArray())
            channel.Timetable.Add(DB.RecordHost.Now() + Random.Shared.NextDouble() * s_slowest, () =>
            {
                if (!_isOver) HoldOn(helper);
            });
    }

    private IEnumerable<Hero> Present => _heroes.Where(hero => hero.IsAlive && _channel.Members.Contains(hero.Session));

    /// <summary>
    /// Any is needed because All is true for nobody, and a fallen group would win.
    /// </summary>
    private bool IsWon => Present.Any() && Present.All(_quick.Contains);

    public void Signal(Hero hero)
    {
        // Add stands last, so only a valid first press is recorded and told.
        if (_isOver || !_heroes.Contains(hero) || !hero.IsAlive || !_quick.Add(hero)) return;
        Tell(other => other.Session.Client!.TouchSignalInQTEBrd(_boss.SceneId, hero.SceneId));
        if (IsWon) End(true);
    }

    public void End(bool isWon)
    {
        if (_isOver) return;
        // Set before the callbacks, so that a call back into End returns at once.
        _isOver = true;
        // Works on a copy because HoldOn removes from _helpers.
        if (isWon) _helpers.ToList().ForEach(HoldOn);
        Tell(hero => hero.Session.Client!.OnEndQTE(isWon, _boss.SceneId));
        // The drop depends on how many pressed, including those who fell afterwards: three take
        // index 2.
        if (isWon)
            foreach (var hero in _quick) hero.Session.RewardTrial(_row.DropID.ElementAtOrDefault(_quick.Count - 1));
        _onEnd(isWon);
    }

    private void HoldOn(Hireling helper)
    {
        // Remove succeeds once, so a helper is shown only once.
        if (_helpers.Remove(helper)) Tell(other => other.Session.Client!.TouchSignalInQTEBrd(_boss.SceneId, helper.SceneId));
    }

    /// <summary>The fallen see it, too.</summary>
    private void Tell(Action<Hero> push)
    {
        foreach (var hero in _heroes)
            if (_channel.Members.Contains(hero.Session)) push(hero);
    }
}
