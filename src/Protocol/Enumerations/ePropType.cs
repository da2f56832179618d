/// <summary>Kinds of prop.</summary>
public enum ePropType : byte
{
    Normal = 0,
    Interact = 1,
    Destroy = 2,
    Looting = 3,
    Portal = 4,
    UIPopup = 5,
    /// <summary>
    /// A value apart from Interact, so a test for Interact alone misses it.
    /// </summary>
    Interact2 = 6,
    Ability = 7,
}
