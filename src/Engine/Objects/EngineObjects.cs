namespace Engine;

public static class EngineObjects
{
    /// <summary>The object, or a true null when it was destroyed, so that <c>?.</c> and <c>??</c> may follow.</summary>
    public static T? Live<T>(this T? value) where T : EngineObject => value is { Gone: false } ? value : null;
}
