/// <summary>Costume slots.</summary>
public enum eWearingCostumeType : short
{
    None = 0,
    Weapon = 1,
    Clothes = 2,
    Back = 3,
    /// <summary>
    /// One past the last slot, so an array of this length can be indexed by slot, with place 0 left
    /// for None.
    /// </summary>
    Max = 4,
}
