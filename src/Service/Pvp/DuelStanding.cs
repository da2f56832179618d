namespace Service;

/// <summary>Somebody's ranks before and after a duel.</summary>
internal readonly record struct DuelStanding(int Before, int After);
