using System.Collections;
using System.Reflection;

namespace Game.Tests.World.Towns;

/// <summary>Counts all that lives, by kind, and the memory that it takes.</summary>
internal sealed class Census
{
    private const int ChanceVoices = 2;

    private readonly Dictionary<string, int> _counts = [];

    public Census()
    {
        foreach (var component in Scenes.FindComponents<Component>(includeInactive: true)) Count(component.GetType().Name);
        foreach (var pool in Global.RecycleManager.RecycleObjectPoolMap.Values) Count($"pooled {pool.assetObject.Name}", pool.Instantiated);
        foreach (DictionaryEntry kind in Listeners()) Count($"listeners of {kind.Key}", ((ICollection)kind.Value!).Count);
        Bytes = GC.GetTotalMemory(forceFullCollection: true);
    }

    public long Bytes { get; }

    /// <summary>What there is more of than before, but for a voice or two: by chance more may sound at once than ever.</summary>
    public IEnumerable<string> GrownSince(Census earlier) =>
        from count in _counts
        let before = earlier._counts.GetValueOrDefault(count.Key)
        where count.Value > before + (count.Key is nameof(AudioSource) or nameof(SoundObject) ? ChanceVoices : 0)
        select $"{count.Key}: {before} to {count.Value}";

    /// <summary>What there was more of each time. By chance one voice more than ever may sound once; what is left behind grows on.</summary>
    public static IEnumerable<string> GrowingIn(IReadOnlyList<Census> rounds) =>
        from kind in rounds[^1]._counts.Keys
        let numbers = rounds.Select(round => round._counts.GetValueOrDefault(kind)).ToArray()
        where numbers.Zip(numbers.Skip(1)).All(static step => step.Second > step.First)
        select $"{kind}: {string.Join(", ", numbers)}";

    private void Count(string kind, int number = 1) => _counts[kind] = _counts.GetValueOrDefault(kind) + number;

    private static IDictionary Listeners() =>
        (IDictionary)typeof(EventTriggerManager).GetField("m_listenerTable", BindingFlags.Instance | BindingFlags.NonPublic)!.GetValue(Global.EventTriggerManager)!;
}
