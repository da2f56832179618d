using DB.game;
using Engine.UI;
using TBL.Guardian;

namespace Game;

/// <summary>Fills a gauge with experience, level by level, from what a guardian has to what it would have.</summary>
public sealed partial class UIGuardianExpSimulator : UIComponent
{
    [Authored] private TextGraphic txtExp = null!;

    /// <summary>What the guardian has.</summary>
    [Authored] private Image imgGauge = null!;

    /// <summary>What it would have.</summary>
    [Authored] private Image imgPreviewGauge = null!;

    /// <summary>Seconds of a run.</summary>
    [Authored] private float duration = 0.4f;

    private BaseGrowth? _start, _last;
    private (int From, int To) _way;
    private int _now, _level;
    private float _elapsed;
    private bool _runs;

    /// <summary>Shows what would be beside what is; otherwise one gauge runs.</summary>
    public bool useSimulation { get; set; } = true;

    /// <summary>Told each level on the way.</summary>
    public Action<BaseGrowth>? onChangeLevelCallback { get; set; }

    public Action<BaseGrowth?>? onFinished { get; set; }

    /// <summary>The goal is the highest level.</summary>
    public bool IsOverExp => _last is { } last && _way.To >= last.MinExp;

    private Image Running => useSimulation ? imgPreviewGauge : imgGauge;

    public void InitExp(t_guardian guardian)
    {
        _start = guardian.tblBaseGrowth;
        _last = guardian.tblGuardian is { } row ? BaseGrowth.Map_.GetValueOrDefault(row.GrowthTypeID + row.MaxLevel) : null;
        (_now, _level, _runs) = (guardian.accumulatedExp, guardian.level, false);
        _way = (_now, _now);
        imgGauge.Show(true);
        imgPreviewGauge.Show(false);
        GuardianExperience.Show(guardian, txtExp, imgGauge);
    }

    /// <summary>Runs on from where the gauge stands.</summary>
    /// <param name="goalExp">All experience that the guardian would have.</param>
    public void AddExp(int goalExp)
    {
        _way = (_now, Math.Min(goalExp, _last?.MinExp ?? goalExp));
        (_runs, _elapsed) = (true, 0);
    }

    protected override void OnFrame()
    {
        if (!_runs || _start is null) return;
        var part = Math.Min(1, _elapsed / duration);
        _now = (int)float.Lerp(_way.From, _way.To, part);
        var level = GuardianUtil.FindTblBaseGrowthByExp(_start, _now);
        if (level is not null) Show(level);
        _elapsed += Clock.Delta;
        if (part < 1) return;
        _runs = false;
        onFinished?.Invoke(level);
    }

    private void Show(BaseGrowth level)
    {
        if (useSimulation) imgGauge.Show(level.Level == _start!.Level);
        Running.Show(true);
        if (_last is { } last && _now >= last.MinExp) GuardianExperience.ShowMost(txtExp, Running);
        else GuardianExperience.Show(level, _now - level.MinExp, txtExp, Running);
        if (_level == level.Level) return;
        _level = level.Level;
        onChangeLevelCallback?.Invoke(level);
    }
}
