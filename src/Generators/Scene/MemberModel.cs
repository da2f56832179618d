using Generators.Common;

namespace Generators.Scene;

/// <summary>An authored field or property.</summary>
/// <param name="Labels">The names that templates may use for it.</param>
internal sealed record MemberModel(string Name, EquatableArray<string> Labels, bool IsProperty, CopyKind Copy);
