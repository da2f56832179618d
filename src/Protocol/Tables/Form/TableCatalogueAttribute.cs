namespace TBL;

/// <summary>Gives a static partial class the list <c>All</c>: a loader of every table file of its assembly.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class TableCatalogueAttribute : Attribute;
