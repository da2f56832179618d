namespace Game;

/// <summary>The named places of a body.</summary>
public enum eTransformAnchorType
{
    None = -1,

    /// <summary>What attacks and projectiles aim at.</summary>
    Aim = 0,
    NamePlate = 1,
    GuardianAnchor = 2,
    SummonAnchor0 = 10,
    SummonAnchor1 = 11,
    SummonAnchor2 = 12,
    SummonAnchor3 = 13,
    SummonAnchor4 = 14,

    /// <summary>What cameras look at.</summary>
    ViewTarget = 16,
    CutSceneCameraTarget = 20,
    Backpack = 31,
    HeadRing = 32,
    Head = 33,
    LeftHand = 41,
    RightHand = 42,
}
