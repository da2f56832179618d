namespace Game;

/// <summary>A job that fires at a moment of the servers' clock, or again and again.</summary>
public class TimeEventJob(string name, EventJob.OnEventJobCallBack? callback) : EventJob(name, callback)
{
    private DateTime _finishTime;
    private bool _isPlayTimer;
    private float _currentTime;

    public virtual bool IsRepeatable() => false;

    public virtual void SetRepetitionInterval(float interval) { }

    /// <summary>Seconds from one firing to the next.</summary>
    public virtual float GetRepetitionInterval() => 0;

    public void StartTimer(float repetitionInterval)
    {
        SetRepetitionInterval(repetitionInterval);
        _currentTime = 0;
        _isPlayTimer = true;
    }

    public void StartTimer(DateTime finishTime)
    {
        _finishTime = finishTime;
        _isPlayTimer = true;
    }

    public void StopTimer() => _isPlayTimer = false;

    /// <param name="isDoJob">True when the job fires now.</param>
    public void UpdateTimer(float delta, out bool isDoJob)
    {
        isDoJob = false;
        if (!_isPlayTimer) return;
        if (IsRepeatable())
        {
            _currentTime += delta;
            isDoJob = _currentTime >= GetRepetitionInterval();
            if (isDoJob) _currentTime = 0;
        }
        else
        {
            isDoJob = NetworkDevice.Now > _finishTime;
            _isPlayTimer = !isDoJob;
        }
    }
}
