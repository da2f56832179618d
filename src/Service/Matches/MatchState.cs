namespace Service;

internal enum MatchState
{
    /// <summary>Somebody still loads.</summary>
    Waiting,
    Playing,

    /// <summary>A floor is done, and the next one has not begun.</summary>
    Between,
    Over,
}
