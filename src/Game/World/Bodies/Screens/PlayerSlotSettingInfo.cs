using System.Numerics;

namespace Game;

/// <summary>Where a character of a class stands in a screen.</summary>
[Authored]
public sealed partial class PlayerSlotSettingInfo
{
    public eCharacterClassType classType;

    /// <summary>Canvas units from the slot's own place.</summary>
    public Vector2 modelSlotOffset = new(-160, 0);

    /// <summary>From the camera.</summary>
    public float distance = 5;
}
