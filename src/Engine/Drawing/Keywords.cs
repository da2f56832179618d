namespace Engine;

/// <summary>Gives each shader keyword a bit, so that a set of them is one number.</summary>
internal static class Keywords
{
    private static readonly List<string> s_names = [];

    public static ulong BitOf(string keyword)
    {
        lock (s_names)
        {
            var index = s_names.IndexOf(keyword);
            if (index < 0)
            {
                index = s_names.Count;
                if (index == 64) throw new InvalidOperationException($"{keyword} is one shader keyword too many.");
                s_names.Add(keyword);
            }
            return 1ul << index;
        }
    }

    public static IEnumerable<string> NamesOf(ulong bits)
    {
        for (var i = 0; i < s_names.Count; i++)
            if ((bits >> i & 1) != 0) yield return s_names[i];
    }
}
