namespace TBL.Drop;

/// <summary>Items of a drop that fit the class of the player.</summary>
[Sheet]
public sealed partial class ClassDrop
{
    [Key] public readonly int ID;
    [Length(5)] public readonly int[] ClassItemGroupID; // class item groups
    [Length(5)] public readonly int[] Prob;
}
