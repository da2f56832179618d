using System.Reflection;
using System.Security.Cryptography;
using ContentCompiler.Tables;

namespace ContentCompiler;

/// <summary>Tells programs apart that may compile the same sources to something else.</summary>
/// <param name="All">Changes whenever this program, or any library that its steps use, is built from other sources.</param>
/// <param name="Library">The same without the game's own classes, which models, pictures and sounds do not need.</param>
internal sealed record ProgramVersion(string All, string Library)
{
    private static readonly string[] s_game = ["Game", "Protocol"];

    public static ProgramVersion Current { get; } = Read();

    private static ProgramVersion Read()
    {
        var own = typeof(ProgramVersion).Assembly;
        var used = own.GetReferencedAssemblies().Where(name => !name.Name!.StartsWith("System")).Select(Assembly.Load).Prepend(own).ToArray();
        var rules = string.Concat(DigestOf(RuleList.Numbers), DigestOf(RuleList.References));
        return new ProgramVersion($"{Join(used)} {rules}", Join(used.Where(assembly => !s_game.Contains(assembly.GetName().Name))));
    }

    private static string DigestOf(string file) => Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(file)))[..8];

    private static string Join(IEnumerable<Assembly> assemblies) => string.Join(' ', assemblies.Select(assembly => assembly.ManifestModule.ModuleVersionId.ToString("N")[..8]));
}
