using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;
using System.Web;

namespace Game;

/// <summary>Splits, formats and checks texts without throwing.</summary>
public static class StringUtil
{
    private const string EmailPattern =
        @"^[a-zA-Z0-9._%+-]+@[a-zA-Z0-9.-]+\.([a-zA-Z]{2}|com|org|net|edu|gov|biz|info|mil|mobi|name|aero|asia|jobs|museum)$";

    private const string IdPattern = """[^ .,'";:`]+""";
    private const string Capitals = "ABCDEFGHIJKLMNOPQRSTUVWXYZ";

    /// <summary>Cuts at every one of the separator's characters; none when there is nothing to cut, or nothing to cut at.</summary>
    public static string[]? Split(string? input, string? separator, StringSplitOptions options) =>
        string.IsNullOrEmpty(input) || string.IsNullOrEmpty(separator) ? null : input.Split(separator.ToCharArray(), options);

    /// <summary>Cuts at every one of the texts.</summary>
    public static string[]? Split(string? input, string[]? separator, StringSplitOptions options) =>
        string.IsNullOrEmpty(input) || separator.IsNullOrEmpty() ? null : input.Split(separator, options);

    /// <summary>Appends the parts and answers how many the list then has; 0 when there was nothing to cut.</summary>
    public static int Split(string? input, string? separator, ref List<string> output) =>
        Append(Split(input, separator, StringSplitOptions.None), output);

    /// <summary>As <see cref="Split(string, string, ref List{string})"/>, without empty parts.</summary>
    public static int Explode(string? input, string? separator, ref List<string> output) =>
        Append(Split(input, separator, StringSplitOptions.RemoveEmptyEntries), output);

    /// <summary>Fills the places of a format; without arguments, or when it cannot be filled, it stays as it is.</summary>
    public static string Format(string format, params object?[]? args)
    {
        if (args.IsNullOrEmpty()) return format;
        try
        {
            return string.Format(format, args!);
        }
        catch (Exception error)
        {
            Log.Error(error.Message);
            return format;
        }
    }

    /// <summary>Replaces halves of characters, which cannot be sent.</summary>
    public static string ToUTF8String(string input) => Encoding.UTF8.GetString(Encoding.UTF8.GetBytes(input));

    public static string ToUTF8Format(string format, params object?[]? args) => ToUTF8String(Format(format, args));

    public static bool MatchRegex(string input, string regex) => Regex.IsMatch(input, regex);

    public static string ReplaceRegex(string input, string replacement, string regex) => Regex.Replace(input, regex, replacement);

    public static bool HasEmail(string email) => MatchRegex(email, EmailPattern);

    /// <summary>True when there is more than blanks and punctuation.</summary>
    public static bool HasID(string id) => MatchRegex(id, IdPattern);

    public static string EscapeURL(string input, Encoding e) => HttpUtility.UrlEncode(input, e);

    public static string UTF8EscapeURL(string input) => EscapeURL(input, Encoding.UTF8);

    /// <summary>Says where a caller stands in the source; depth 0 is the direct one.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static string StringFromStackTrace(DateTime dt, int frameDepth)
    {
        var frame = new StackTrace(fNeedFileInfo: true).GetFrame(frameDepth + 1);
        return Format(
            "time={0}, method={1}, file={2}, line={3}",
            dt, frame?.GetMethod()?.Name, Path.GetFileName(frame?.GetFileName()), frame?.GetFileLineNumber());
    }

    /// <summary>A path with slashes without its last parts.</summary>
    public static string GetPath(string fullPath, uint cuttingDepth)
    {
        var parts = fullPath.Split('/');
        var kept = parts.Take((int)Math.Max(0, parts.Length - (long)cuttingDepth));
        return string.Join('/', kept.SkipWhile(string.IsNullOrEmpty));
    }

    public static string RandomString(int length, bool lowerCase)
    {
        var letters = RandomNumberGenerator.GetString(Capitals, length);
        return lowerCase ? letters.ToLowerInvariant() : letters;
    }

    /// <summary>Four small letters, four digits, two capitals, as no clock could foretell them.</summary>
    public static string RandomPassword() =>
        $"{RandomString(4, lowerCase: true)}{RandomNumberGenerator.GetInt32(1000, 9999)}{RandomString(2, lowerCase: false)}";

    private static int Append(string[]? parts, List<string> output)
    {
        if (parts is null) return 0;
        output.AddRange(parts);
        return output.Count;
    }
}
