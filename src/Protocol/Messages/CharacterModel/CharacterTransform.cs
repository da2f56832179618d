using System.Numerics;

namespace Shared.CharacterModel;

/// <summary>Where an animation has moved its character to.</summary>
[Wire]
public partial struct CharacterTransform
{
    public Vector3 RootPosition;
    public Vector3 EulerAngles;
}
