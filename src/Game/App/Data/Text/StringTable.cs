/*
 * Keeps keyed texts in a dictionary that is filled from stringPairList when the component starts,
 * and answers GetString in the language of langaugeMode. The first component becomes Instance and
 * survives scene loads; one that finds an Instance destroys its own owner.
 */
namespace Game;

/// <summary>Texts that a scene brings along under names of its own. The first one stays for the whole run.</summary>
public sealed partial class StringTable : Component
{
    private static StringTable? staticInstance;

    public Langauge langaugeMode = Langauge.Korean;
    public StringPair[] stringPairList = [];

    private readonly Dictionary<string, StringPair> _stringPairDictionary = [];

    public static StringTable? Instance => staticInstance.Live();

    protected override void OnCreated()
    {
        if (Instance == null)
        {
            staticInstance = this;
            Owner.SurviveLoads();
        }
        else
        {
            Log.Info("StringTable is Already Exist, the New one will be Destroyed.");
            Destroy(Owner);
        }
    }

    protected override void OnStarted() => InitializeStringPairDictionary();

    /// <summary>
    /// Of pairs with the same key the last one wins. A repeated call adds and overwrites but
    /// removes nothing.
    /// </summary>
    public void InitializeStringPairDictionary()
    {
        foreach (var pair in stringPairList) _stringPairDictionary[pair.keyString] = pair;
    }

    /// <summary>
    /// An unknown key gives null. A null key is replaced first, since the dictionary would throw on
    /// it. A mode other than English gives Korean.
    /// </summary>
    public string? GetString(string? keyString)
    {
        var pair = _stringPairDictionary.GetValueOrDefault(keyString ?? "");
        return langaugeMode == Langauge.English ? pair?.valueStringForEnglish : pair?.valueStringForKorean;
    }
}
