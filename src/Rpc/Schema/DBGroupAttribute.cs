namespace ZozivuVIR;

/// <summary>A class that groups the tables of one owner.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class DBGroupAttribute : Attribute;
