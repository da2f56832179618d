namespace DynamicWeatherSystem;

/// <summary>Runs blends of some seconds. One that has ended still counts until the next step.</summary>
public abstract class BaseBlender
{
    private readonly Dictionary<int, BlendingInfo> m_mapBlendingInfo = [];
    private readonly List<int> m_listRemoveBlendingInfo = [];

    public sealed class BlendingInfo
    {
        /// <summary>The blend still goes on.</summary>
        public bool m_blending;
        public EventTimer m_timer;
    }

    public void Init()
    {
        m_mapBlendingInfo.Clear();
        m_listRemoveBlendingInfo.Clear();
    }

    public bool IsBlending(int idx) => m_mapBlendingInfo.ContainsKey(idx);

    /// <summary>Begins a blend in the place of one with the same number. One without a duration is none.</summary>
    public void RegisterBlendInfo(int idx, bool blending, float currentTime, float duration)
    {
        if (duration <= 0) return;
        m_mapBlendingInfo[idx] = new BlendingInfo { m_blending = blending, m_timer = new EventTimer(duration, currentTime) };
        m_listRemoveBlendingInfo.Remove(idx);
    }

    public void UnregisterBlendInfo(int idx) => m_mapBlendingInfo.Remove(idx);

    public void SetBlending(int idx, bool flag)
    {
        if (m_mapBlendingInfo.TryGetValue(idx, out var info)) info.m_blending = flag;
    }

    /// <summary>How far a blend has come; 1 when none runs.</summary>
    public float GetPercent(int idx) => m_mapBlendingInfo.TryGetValue(idx, out var info) ? info.m_timer.GetPercent() : 1;

    public void Update(float delta)
    {
        if (m_mapBlendingInfo.Count == 0) return;
        foreach (var idx in m_listRemoveBlendingInfo) m_mapBlendingInfo.Remove(idx);
        m_listRemoveBlendingInfo.Clear();
        foreach (var (idx, info) in m_mapBlendingInfo)
        {
            if (!info.m_blending || !info.m_timer.IsTimer()) continue;
            var isOver = info.m_timer.Update(delta);
            OnUpdate(idx, delta, isOver ? 1 : info.m_timer.GetPercent());
            if (!isOver) continue;
            info.m_blending = false;
            m_listRemoveBlendingInfo.Add(idx);
        }
    }

    protected abstract void OnUpdate(int blendIDX, float delta, float percent);
}
