namespace ZozivuVIR;

/// <summary>Marks an operation that never opens a connection by itself.</summary>
[AttributeUsage(AttributeTargets.All)]
public sealed class OperationNoTryConnectAttribute : Attribute;
