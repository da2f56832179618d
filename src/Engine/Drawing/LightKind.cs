/*
 * LightSet keeps a direction for the first kind, a position for the second.
 */
namespace Engine;

public enum LightKind
{
    Directional,
    Point,
}
