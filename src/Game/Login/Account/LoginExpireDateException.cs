namespace Game;

/// <summary>The sign-in has run out.</summary>
public sealed class LoginExpireDateException : Exception;
