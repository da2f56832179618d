/// <summary>Points of a body.</summary>
public enum eTransformAnchorType : sbyte
{
    /// <summary>
    /// None is -1, which needs the signed base type. Zero is Aim, so an unset field means Aim.
    /// </summary>
    None = -1,
    Aim = 0,
    NamePlate = 1,
    GuardianAnchor = 2,
    /// <summary>
    /// The five summon anchors are consecutive, so SummonAnchor0 plus 3 is SummonAnchor3, 13; an
    /// index of 5 gives 15, which names no member.
    /// </summary>
    SummonAnchor0 = 10,
    SummonAnchor1 = 11,
    SummonAnchor2 = 12,
    SummonAnchor3 = 13,
    SummonAnchor4 = 14,
    ViewTarget = 16,
    CutSceneCameraTarget = 20,
    Backpack = 31,
    HeadRing = 32,
    Head = 33,
    LeftHand = 41,
    RightHand = 42,
}
