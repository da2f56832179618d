using Generators.Common;

namespace Generators.Scene;

/// <summary>What is written for one class.</summary>
/// <param name="Headers">The partial declarations that lead to the class, the class itself last.</param>
/// <param name="ListedAs">The full name under which templates find the class; null for those they cannot make.</param>
/// <param name="Modifier">What stands before the members that all such classes have: override, virtual or nothing.</param>
internal sealed record ClassModel(
    string Namespace, EquatableArray<string> Headers, string Name, string? ListedAs, string Modifier, bool IsComponent,
    EquatableArray<MemberModel> Members, EquatableArray<MethodModel> Methods, EquatableArray<Problem> Problems)
{
    /// <summary>Plain classes need their methods even when they have no fields.</summary>
    public bool IsWritten => Headers.Count > 0 && (Members.Count > 0 || Methods.Count > 0 || Modifier != "override");

    public string FileName => $"{Namespace}.{string.Join(".", Headers.Select(NameIn))}.authored.g.cs";

    private static string NameIn(string header) => header.Substring(header.LastIndexOf(' ') + 1).Replace('<', '(').Replace('>', ')');
}
