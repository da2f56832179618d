using System.Diagnostics.CodeAnalysis;

namespace TBL;

/// <summary>What the rules of table rows ask of the program that runs them. The game fills it at its start.</summary>
public static class TableHost
{
    private static readonly HashSet<string> s_reported = [];

    /// <summary>Where faults of the data are reported.</summary>
    public static Action<string> Warn { get; set; }

    /// <summary>Gives the text of an id with the arguments in its places; an id without a text is empty.</summary>
    public static Func<int, object[], string> Text { get; set; }

    /// <summary>The class of the character in play.</summary>
    public static Func<eCharacterClassType> PlayerClass { get; set; }

    /// <summary>The store through which this build is sold.</summary>
    public static eBillingShopType Store { get; set; }

    static TableHost() => Reset();

    [MemberNotNull(nameof(Warn), nameof(Text), nameof(PlayerClass))]
    internal static void Reset()
    {
        Warn = _ => { };
        Text = (_, _) => "";
        PlayerClass = () => DB.RecordHost.Player.class_type;
        Store = eBillingShopType.None;
        s_reported.Clear();
    }

    /// <summary>Reports a fault of the data that rules meet again and again.</summary>
    internal static void WarnOnce(string fault)
    {
        if (s_reported.Add(fault)) Warn(fault);
    }

    internal static string GetText(int id, params object[] arguments) => Text(id, arguments);
}
