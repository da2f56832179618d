namespace DynamicWeatherSystem;

/// <summary>Counts up to a duration. Without one it does not run.</summary>
public struct EventTimer(float duration, float currentTime)
{
    public float m_currentTime = currentTime;
    public float m_duration = duration;

    public void SetTimer(float duration, float currentTime) => (m_duration, m_currentTime) = (duration, currentTime);

    public void ResetTimer(float currentTime) => m_currentTime = currentTime;

    public void ClearTimer() => this = default;

    public readonly bool IsTimer() => m_duration != 0;

    public readonly float GetPercent() => m_duration == 0 ? 0 : m_currentTime / m_duration;

    /// <summary>Goes on, and answers whether the end is reached.</summary>
    public bool Update(float delta)
    {
        var isOver = m_currentTime + delta >= m_duration;
        m_currentTime = MathF.Min(m_currentTime + delta, m_duration);
        return isOver;
    }
}
