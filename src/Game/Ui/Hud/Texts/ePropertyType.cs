/*
 * Tells elements apart, so that property damage can find its colour.
 */
namespace Game;

/// <summary>The elements.</summary>
public enum ePropertyType
{
    None = 0,
    Fire = 1,
    Ice = 2,
    Lightning = 3,
    Dark = 4,
    Nature = 5,
}
