namespace Game;

/// <summary>Nobody has registered the account.</summary>
public sealed class NotRegisteredAccountException : Exception;
