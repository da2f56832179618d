namespace Service;

// The great ones of the fields: whoever has moved one has peace for a while, and who has to fight one need not wait so long.
internal sealed partial class Monster
{
    private static readonly TimeSpan s_respect = TimeSpan.FromHours(1), s_shortAbsence = TimeSpan.FromSeconds(60);

    /// <summary>Until when it leaves those alone who have beaten it, unless they begin.</summary>
    private readonly Dictionary<CharacterUid, DateTime> _respected = [];

    private bool IsGreatOfField => IsGreat && Channel is { Match: null, Ground: null };

    private bool Respects(Hero hero) => _respected.Count > 0 && _respected.GetValueOrDefault(hero.Session.CharacterUid) > DB.RecordHost.Now();

    private void Respect(Hero[] winners)
    {
        if (!IsGreatOfField) return;
        foreach (var winner in winners) _respected[winner.Session.CharacterUid] = DB.RecordHost.Now() + s_respect;
    }

    /// <summary>It has been away for a moment, and somebody here has a quest that asks for it.</summary>
    private bool IsCalledBack(DateTime now) =>
        IsGreatOfField && _respawn is { } absence && now >= _end - absence + s_shortAbsence && Channel.Members.Any(member => member.Hunts(_row.Monster_ID));
}
