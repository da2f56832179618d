namespace TBL.Drop;

/// <summary>Items of a drop that fit the class of the player.</summary>
[Sheet(IsNamed = true)]
public sealed partial class ClassDrop
{
    [Key] public readonly int ID;
    /// <summary>Class item groups.</summary>
    [Length(5)] public readonly int[] ClassItemGroupID;
    [Length(5)] public readonly int[] Prob;
}
