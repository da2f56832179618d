namespace Game;

/// <summary>The time left in the daily dungeon beside the grade that it would earn.</summary>
public sealed partial class TimeCountClassPointWidget : UIHUD
{
    public UITimeCount? timeCount;
    public UIClassPoint? classPoint;

    /// <summary>Shows the whole time while the run has not begun.</summary>
    public void Init(TimeSpan ts)
    {
        if (timeCount) timeCount.Init(ts);
        if (classPoint) classPoint.Close();
    }

    public void Set()
    {
        if (timeCount) timeCount.Set();
        if (classPoint) classPoint.Set();
    }

    public void Close()
    {
        if (timeCount) timeCount.Close();
        if (classPoint) classPoint.Close();
    }
}
