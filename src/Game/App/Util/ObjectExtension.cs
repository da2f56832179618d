using System.Diagnostics.CodeAnalysis;

namespace Game;

public static class ObjectExtension
{
    /// <summary>True for no object and for one that was destroyed.</summary>
    public static bool IsNullBehaviour([NotNullWhen(false)] this object? self) => self.Live() is null;
}
