namespace Engine;

public static class EngineObjects
{
    /// <summary>
    /// The object, or a true null when it was destroyed, so that <c>?.</c>, <c>??</c> and <c>is</c> may follow. Works through
    /// interfaces too.
    /// </summary>
    public static T? Live<T>(this T? value) where T : class => value is EngineObject { Gone: true } ? null : value;
}
