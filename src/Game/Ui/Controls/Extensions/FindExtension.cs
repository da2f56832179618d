/*
 * Wraps the engine's searches so that a missing start, child or component gives null and calls can
 * be chained without checks between. The versions with a path search from the given transform;
 * those without one begin at the object itself.
 */
using Engine.UI;

namespace UIExtension.Find;

/// <summary>Look-ups that answer null for what is missing.</summary>
public static class FindExtension
{
    public static Transform? FindTransform(this Transform? target, string path) => target ? target.Find(path) : null;

    /// <summary>
    /// A missing root passes through FindTransform as null, and the component is then not asked
    /// for.
    /// </summary>
    public static TextGraphic? FindText(this Transform? root, string path) => root.FindTransform(path)?.GetComponent<TextGraphic>();

    public static Image? FindImage(this Transform? root, string path) => root.FindTransform(path)?.GetComponent<Image>();

    /// <summary>The first text on the object or below it that is active.</summary>
    public static TextGraphic? FindTextChild(this Transform? target) => target ? target.GetComponentInChildren<TextGraphic>() : null;

    public static Image? FindImage(this Transform? target) => target ? target.GetComponent<Image>() : null;

    public static Toggle? FindToggle(this Transform? target) => target ? target.GetComponent<Toggle>() : null;

    public static bool IsNull(this Transform? target, bool log) => IsMissing(target, log);

    public static bool IsNull(this SceneObject? target, bool log) => IsMissing(target, log);

    /// <summary>
    /// Answers true for what is missing; log only decides whether an error is written too.
    /// </summary>
    private static bool IsMissing(EngineObject? target, bool log)
    {
        if (target) return false;
        if (log) Log.Error("Transform not found.");
        return true;
    }
}
