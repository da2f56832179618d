namespace Service;

// The great ones of the fields: whoever has to fight one need not wait for it so long.
internal sealed partial class Monster
{
    private static readonly TimeSpan s_shortAbsence = TimeSpan.FromSeconds(60);

    private bool IsGreatOfField => IsGreat && Channel is { Match: null, Ground: null };

    /// <summary>It has been away for a moment, and somebody here has a quest that asks for it.</summary>
    private bool IsCalledBack(DateTime now) =>
        IsGreatOfField && _respawn is { } absence && now >= _end - absence + s_shortAbsence && Channel.Members.Any(member => member.Hunts(_row.Monster_ID));
}
