/*
 * Holds the rows that Drop.NormalDropID points to; entry i of the three 20-long arrays describes
 * one item.
 */
namespace TBL.Drop;

/// <summary>Items of a drop.</summary>
[Sheet(IsNamed = true)]
public sealed partial class NormalDrop
{
    [Key] public readonly int ID;
    [Length(20)] public readonly int[] ItemID;
    [Length(20)] public readonly int[] ItemCount;
    [Length(20)] public readonly int[] Prob;
}
