using Generators.Common;

namespace Generators.Scene;

/// <summary>An authored field or property.</summary>
/// <param name="Labels">The names that templates may use for it.</param>
/// <param name="IsNeeded">Whether it links to a part that must be there.</param>
internal sealed record MemberModel(string Name, EquatableArray<string> Labels, bool IsProperty, CopyKind Copy, bool IsNeeded);
