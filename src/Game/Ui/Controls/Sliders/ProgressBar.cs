using Engine.UI;

namespace Game;

/// <summary>A gauge over the world that runs empty in a given time and then goes away.</summary>
public sealed partial class ProgressBar : UIHUD
{
    public Image TimeGaugeImage = null!;

    private bool bStart;

    /// <summary>Seconds from full to empty.</summary>
    public float GaugeTime { get; set; }

    public void AddProgressBar(float sustainTime)
    {
        GaugeTime = sustainTime;
        bStart = true;
        TimeGaugeImage.FillAmount = 1;
        SetActive(true);
    }

    public void RemoveProgressBar()
    {
        bStart = false;
        SetActive(false);
    }

    protected override void OnCreated() => eName = eHUDName.ProgressBar;

    protected override void OnFrame()
    {
        if (bStart && TimeGaugeImage && GaugeTime > 0)
        {
            TimeGaugeImage.FillAmount -= Clock.Delta / GaugeTime;
            if (TimeGaugeImage.FillAmount > 0) return;
        }
        RemoveProgressBar();
    }

    protected override void OnDisabled() => bStart = false;
}
