/*
 * Names template kinds as compile-time strings, whose mixed casing belongs to the value.
 */
namespace Const;

/// <summary>Kinds of templates.</summary>
public static class PrefabLabel
{
    public const string PC = "PC";
    public const string DESTROY_OBJECT = "DestroyObject";
    public const string TRIGGER = "Trigger";
}
