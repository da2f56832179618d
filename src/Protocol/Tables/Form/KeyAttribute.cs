namespace TBL;

/// <summary>The column by which a sheet's rows are found; each sheet has one.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class KeyAttribute : Attribute;
