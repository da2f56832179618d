namespace Game;

/// <summary>Whether an account exists, with its character and grade.</summary>
public readonly record struct AccountResult(bool Result, int CharacterID, short Grade);
