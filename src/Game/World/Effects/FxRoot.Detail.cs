namespace Game;

// How much of an effect is shown: level 0 shows all, the highest the least.
public sealed partial class FxRoot
{
    public const int Effect_LOD_Max = 2;

    /// <summary>What the levels change; at creation each object below the root gets an entry for each level.</summary>
    [Authored] private List<FxLODInfo> _lodInfos = [];

    private int nLastAppliedLOD;

    public void RecoveryLOD()
    {
        var entries = new List<FxLODInfo>();
        Add(Transform);
        _lodInfos = entries;

        void Add(Transform at)
        {
            foreach (var child in at.Children)
            {
                var detail = child.GetComponent<FxDetail>();
                entries.Add(new FxLODInfo(child, 0));
                for (var level = 1; level <= Effect_LOD_Max; level++)
                    entries.Add(Find(child, level) is { isApplyLOD: true } authored ? authored : detail.Live()?.At(level) ?? new FxLODInfo(child, level));
                Add(child);
            }
        }
    }

    /// <summary>Shows all of the effect.</summary>
    public void RestoreBasicSetting() => ApplyLOD(0);

    private void ApplyLOD(int nLod)
    {
        if (nLod == nLastAppliedLOD) return;
        foreach (var entry in _lodInfos)
        {
            if (entry.lod != nLod || entry.child.Live() is not { } child) continue;
            var shown = EffectiveOf(entry);
            child.Owner.SetActive(shown.isActive);
            if (shown.particleSystem.Live() is not { } particles || Find(child, nLastAppliedLOD) is not { } before) continue;
            var ratio = shown.particleCountRatio / EffectiveOf(before).particleCountRatio;
            if (ratio == 1) continue;
            particles.Rate *= ratio;
            // The template's own bursts stay as they are.
            particles.Bursts = Array.ConvertAll(particles.Bursts, burst => burst with { Count = burst.Count * ratio });
        }
        nLastAppliedLOD = nLod;
    }

    private FxLODInfo EffectiveOf(FxLODInfo entry) => entry.isApplyLOD ? entry : Find(entry.child, 0) ?? entry;

    private FxLODInfo? Find(Transform? child, int level)
    {
        foreach (var entry in _lodInfos)
            if (entry.lod == level && ReferenceEquals(entry.child, child)) return entry;
        return null;
    }
}
