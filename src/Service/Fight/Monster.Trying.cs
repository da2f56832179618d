using MultiGame;
using TBL.QTEEvent;

namespace Service;

// A boss may put everybody who fights it to the test.
internal sealed partial class Monster
{
    /// <summary>So long players see how it went, and cannot act yet.</summary>
    private static readonly TimeSpan s_result = TimeSpan.FromSeconds(2);

    private Trial? _trial;

    /// <summary>A player has pressed in time.</summary>
    public void Signal(Hero hero) => _trial?.Signal(hero);

    /// <summary>Meanwhile it does nothing else.</summary>
    private void Try(QTEEvent row)
    {
        var heroes = Channel.Members.Select(static member => member.Hero).Where(hero => hero.IsAlive && _hate.Knows(hero)).ToArray();
        if (heroes.Length == 0) return;
        _busyUntil = DB.RecordHost.Now() + TimeSpan.FromSeconds(row.EventTime);
        _trial = new Trial(this, Channel, row, heroes, isWon =>
        {
            (_trial, _busyUntil) = (null, DB.RecordHost.Now() + s_result);
            if (isWon) Buffs.Spread(this, Channel, row.BuffGroupID, row.BuffGroupApplyID);
        });
    }
}
