namespace Service;

/// <summary>One thing as the store keeps it: whose it is, what it is, and its form; without a form it is gone.</summary>
internal readonly record struct StoredRow(Part Part, ulong Owner, byte[]? Form);
